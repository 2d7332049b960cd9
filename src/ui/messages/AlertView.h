#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::messages {

// Something that the player has to know before he goes on.
class AlertView : public UiView {
 public:
  Link<engine::canvas::Button> CloseArea;  // all around the sheet
  Link<engine::canvas::Button> CloseButton;
  Link<engine::canvas::TextView> Message;
  Link<engine::canvas::TextView> TextClose;
};
DESCRIBE_FIELDS(AlertView, CloseArea, CloseButton, Message, TextClose)

}  // namespace ui::messages
