/*
 * Links the level panel to the player through the base class and adds nothing.
 */
#pragma once

#include "ui/hud/indicators/PlayerExperienceView.h"
#include "ui/hud/indicators/PlayerViewController.h"

namespace ui::hud {

class PlayerExperienceViewController : public PlayerViewController<PlayerExperienceView> {
 public:
  using PlayerViewController::PlayerViewController;
};

}  // namespace ui::hud
