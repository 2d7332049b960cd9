/*
 * Switches the three indicators off and on through the view's own setter and leaves its
 * subscriptions alone, so new values still reach hidden indicators; Listen shows them too, and the
 * later call wins.
 */
#pragma once

#include "ui/framework/ITutorialRelatedObject.h"
#include "ui/hud/indicators/PlayerViewController.h"
#include "ui/hud/indicators/VitalParametersView.h"

namespace ui::hud {

// Hides these indicators while the tutorial runs.
class VitalParametersViewController : public PlayerViewController<VitalParametersView>,
                                      public ui::ITutorialRelatedObject {
 public:
  using PlayerViewController::PlayerViewController;

  void HandleStartTutorial() override { View.SetIndicatorsVisibility(false); }
  void HandleCompleteTutorial() override { View.SetIndicatorsVisibility(true); }
};

}  // namespace ui::hud
