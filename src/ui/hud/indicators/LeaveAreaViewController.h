#pragma once

#include "engine/compose/Driven.h"
#include "ui/framework/UiController.h"
#include "ui/hud/ILeaveAreaViewController.h"
#include "ui/hud/indicators/LeaveAreaView.h"

namespace ui::hud {

class LeaveAreaViewController : public UiController<LeaveAreaView>,
                                public ILeaveAreaViewController,
                                public engine::compose::IInitializable,
                                public engine::compose::IDisposable {
 public:
  using UiController::UiController;

  void Initialize() override { View.LeaveSafeAreaMessageGroup->Alpha = 0; }
  void Show(int secondsBeforeDeath) override { View.Show(secondsBeforeDeath); }
  void Dispose() override { View.Reset(); }
};

}  // namespace ui::hud
