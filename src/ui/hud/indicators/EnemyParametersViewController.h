#pragma once

#include "ui/hud/indicators/EnemyParametersView.h"
#include "ui/hud/indicators/PlayerViewController.h"

namespace ui::hud {

class EnemyParametersViewController : public PlayerViewController<EnemyParametersView> {
 public:
  using PlayerViewController::PlayerViewController;
};

}  // namespace ui::hud
