#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalRevive.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/GameSignals.h"
#include "ui/framework/WindowSignals.h"
#include "ui/windows/GameWindows.h"

namespace game::interaction {

// The player is back, and so is his head-up display.
class SignalReviveSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalReviveSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalRevive().Added()}), _signals(signals) {}

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalRevive() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> revivals) override {
    for (ecs::SignalEntity& revival : revivals) {
      revival.isDestroyed(true);
      const signals::SignalRevive revived{.Full = revival.signalRevive().Full};
      _signals.Fire(signals::SignalOpenWindow::Build<ui::windows::GameHudWindow>());
      _signals.Fire(revived);
    }
  }

 private:
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
