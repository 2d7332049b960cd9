/*
 * Links the widgets of the alert sheet and tells the localization and sound code which of them to
 * handle.
 */
#pragma once

#include "core/audio/IZxUiSoundPlayable.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/IUiFilter.h"
#include "ui/framework/UiView.h"
#include "ui/localization/LocalizationSetter.h"

namespace ui::messages {

// A message that the player has to close.
class AlertView : public UiView,
                  public IUnfiltered,
                  public localization::ILocalizable,
                  public core::audio::IZxUiSoundPlayable {
 public:
  Link<engine::canvas::Button> CloseArea;  // all around the sheet
  Link<engine::canvas::Button> CloseButton;
  Link<engine::canvas::TextView> Message;
  Link<engine::canvas::TextView> TextClose;

  std::vector<localization::LocalizedText> LocalizedTexts() const override {
    return {{Message.Get(), "Message.One.Arg", true}, {TextClose.Get(), "Button.Close"}};
  }
  std::string_view TypeName() const override { return "AlertView"; }
  // CloseArea isn't listed, so only the button itself is paired with the click sound.
  std::vector<UiSound> UiSounds() const override { return {{CloseButton.Get(), "Click"}}; }
};
// Names the same links as the class, so the two lists have to be changed together.
DESCRIBE_FIELDS(AlertView, CloseArea, CloseButton, Message, TextClose)

}  // namespace ui::messages
