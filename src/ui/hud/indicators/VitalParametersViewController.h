#pragma once

#include "ui/hud/indicators/PlayerViewController.h"
#include "ui/hud/indicators/VitalParametersView.h"

namespace ui::hud {

class VitalParametersViewController : public PlayerViewController<VitalParametersView> {
 public:
  using PlayerViewController::PlayerViewController;
};

}  // namespace ui::hud
