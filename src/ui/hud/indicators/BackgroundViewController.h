/*
 * Ties the background panel to the common controller and adds no behaviour.
 */
#pragma once

#include "ui/framework/UiController.h"
#include "ui/hud/indicators/BackgroundView.h"

namespace ui::hud {

class BackgroundViewController : public UiController<BackgroundView> {
 public:
  using UiController::UiController;
};

}  // namespace ui::hud
