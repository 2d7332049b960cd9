#pragma once

#include "core/audio/IZxUiSoundPlayable.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::messages {

// Asks the player to confirm an action. The button is red when he would lose something.
class ConfirmationView : public UiView, public core::audio::IZxUiSoundPlayable {
 public:
  Link<engine::canvas::Button> CloseArea;  // all around the sheet
  Link<engine::canvas::Button> CloseButton;
  Link<engine::canvas::Button> ConfirmButton;
  Link<engine::scene::Object> ImageGreenButton;
  Link<engine::scene::Object> ImageRedButton;
  Link<engine::canvas::TextView> Message;
  Link<engine::canvas::TextView> TextClose;

  std::string_view TypeName() const override { return "ConfirmationView"; }
  std::vector<UiSound> UiSounds() const override {
    return {{CloseButton.Get(), "Click"}, {ConfirmButton.Get(), "Click"}};
  }
};
DESCRIBE_FIELDS(ConfirmationView, CloseArea, CloseButton, ConfirmButton, ImageGreenButton, ImageRedButton,
                Message, TextClose)

}  // namespace ui::messages
