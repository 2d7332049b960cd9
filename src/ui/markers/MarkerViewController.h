#pragma once

#include "ui/framework/UiController.h"
#include "ui/markers/IMarkerViewController.h"
#include "ui/markers/MarkerView.h"

namespace ui::markers {

class MarkerViewController : public UiController<MarkerView>, public IMarkerViewController {
 public:
  using UiController::UiController;

  // Reuses a marker whose entity is gone, or makes a new one.
  game::interaction::ILinkable& CreateMarker(const ecs::MarkerInfo& info) override;
};

}  // namespace ui::markers
