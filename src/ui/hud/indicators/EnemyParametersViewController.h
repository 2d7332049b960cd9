/*
 * Links the target panel to the player, except during the tutorial.
 */
#pragma once

#include "ui/framework/ITutorialRelatedObject.h"
#include "ui/hud/indicators/EnemyParametersView.h"
#include "ui/hud/indicators/PlayerViewController.h"

namespace ui::hud {

class EnemyParametersViewController : public PlayerViewController<EnemyParametersView>,
                                      public ui::ITutorialRelatedObject {
 public:
  using PlayerViewController::PlayerViewController;

  void HandleStartTutorial() override { View.Unlink(); }
  // Runs the base class's start again, which links the player whom HandleStartTutorial has
  // unlinked.
  void HandleCompleteTutorial() override { Initialize(); }
};

}  // namespace ui::hud
