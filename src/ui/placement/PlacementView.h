#pragma once

#include "engine/canvas/Button.h"
#include "ui/framework/UiView.h"

namespace ui::placement {

// The buttons for the object that the player is about to place.
class PlacementView : public UiView {
 public:
  Link<engine::canvas::Button> ButtonInteract;  // puts it down
  Link<engine::canvas::Button> ButtonRight;
  Link<engine::canvas::Button> ButtonLeft;
  Link<engine::canvas::Button> ButtonCancel;
  Link<engine::scene::Object> HowToGoOn;  // not for what is only moved
};
DESCRIBE_FIELDS(PlacementView, ButtonInteract, ButtonRight, ButtonLeft, ButtonCancel, HowToGoOn)

}  // namespace ui::placement
