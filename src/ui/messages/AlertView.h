#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"
#include "ui/localization/LocalizationSetter.h"

namespace ui::messages {

// Something that the player has to know before he goes on.
class AlertView : public UiView, public localization::ILocalizable {
 public:
  Link<engine::canvas::Button> CloseArea;  // all around the sheet
  Link<engine::canvas::Button> CloseButton;
  Link<engine::canvas::TextView> Message;
  Link<engine::canvas::TextView> TextClose;

  std::vector<localization::LocalizedText> LocalizedTexts() const override {
    return {{Message.Get(), "Message.One.Arg", true}, {TextClose.Get(), "Button.Close"}};
  }
};
DESCRIBE_FIELDS(AlertView, CloseArea, CloseButton, Message, TextClose)

}  // namespace ui::messages
