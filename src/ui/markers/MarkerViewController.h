#pragma once

#include "ui/framework/UiController.h"
#include "ui/markers/IMarkerViewController.h"
#include "ui/markers/MarkerView.h"

namespace ui::markers {

class MarkerViewController : public UiController<MarkerView>, public IMarkerViewController {
 public:
  using UiController::UiController;

  // One that has lost its thing is used again, so that a long game does not fill up with them.
  game::interaction::ILinkable& CreateMarker(const ecs::MarkerInfo& info) override;
};

}  // namespace ui::markers
