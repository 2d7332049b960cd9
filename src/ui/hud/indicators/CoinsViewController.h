/*
 * Links the coins panel to the player. All the work is done in the base class.
 */
#pragma once

#include "ui/hud/indicators/CoinsView.h"
#include "ui/hud/indicators/PlayerViewController.h"

namespace ui::hud {

class CoinsViewController : public PlayerViewController<CoinsView> {
 public:
  using PlayerViewController::PlayerViewController;
};

}  // namespace ui::hud
