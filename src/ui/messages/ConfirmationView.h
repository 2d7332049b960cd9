#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::messages {

// Something that the player should be sure of. The button is red where he loses something.
class ConfirmationView : public UiView {
 public:
  Link<engine::canvas::Button> CloseArea;  // all around the sheet
  Link<engine::canvas::Button> CloseButton;
  Link<engine::canvas::Button> ConfirmButton;
  Link<engine::scene::Object> ImageGreenButton;
  Link<engine::scene::Object> ImageRedButton;
  Link<engine::canvas::TextView> Message;
  Link<engine::canvas::TextView> TextClose;
};
DESCRIBE_FIELDS(ConfirmationView, CloseArea, CloseButton, ConfirmButton, ImageGreenButton, ImageRedButton,
                Message, TextClose)

}  // namespace ui::messages
