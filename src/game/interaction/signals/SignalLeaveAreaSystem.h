#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalLeaveArea.h"
#include "engine/entities/ReactiveSystem.h"
#include "ui/hud/ILeaveAreaViewController.h"

namespace game::interaction {

class SignalLeaveAreaSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalLeaveAreaSystem(ecs::SignalContext& signal, ui::hud::ILeaveAreaViewController& leaveAreaView)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalLeaveArea().Added()}),
        _leaveAreaView(leaveAreaView) {}

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalLeaveArea() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> warnings) override {
    for (ecs::SignalEntity& warning : warnings) {
      warning.isDestroyed(true);
      _leaveAreaView.Show(warning.signalLeaveArea().SecondsBeforeDeath);
    }
  }

 private:
  ui::hud::ILeaveAreaViewController& _leaveAreaView;
};

}  // namespace game::interaction
