#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalLeaveArea.h"
#include "ecs/runtime/RequestSystem.h"
#include "ui/hud/ILeaveAreaViewController.h"

namespace game::interaction {

class SignalLeaveAreaSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalLeaveArea> {
 public:
  SignalLeaveAreaSystem(ecs::SignalContext& signal, ui::hud::ILeaveAreaViewController& leaveAreaView)
      : RequestSystem(signal, ecs::SignalMatcher::SignalLeaveArea()), _leaveAreaView(leaveAreaView) {}

 private:
  void CarryOut(const Request& warning) override { _leaveAreaView.Show(warning.SecondsBeforeDeath); }

  ui::hud::ILeaveAreaViewController& _leaveAreaView;
};

}  // namespace game::interaction
