#pragma once

#include "tutorial/ITutorialRelatedObject.h"
#include "ui/hud/indicators/EnemyParametersView.h"
#include "ui/hud/indicators/PlayerViewController.h"

namespace ui::hud {

class EnemyParametersViewController : public PlayerViewController<EnemyParametersView>,
                                      public tutorial::ITutorialRelatedObject {
 public:
  using PlayerViewController::PlayerViewController;

  void HandleStartTutorial() override { View.Unlink(); }
  void HandleCompleteTutorial() override { Initialize(); }
};

}  // namespace ui::hud
