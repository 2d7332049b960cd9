/*
 * Links the widgets of a hint and shows or hides them together through their canvas group, without
 * deactivating objects.
 */
#pragma once

#include "core/audio/IZxUiSoundPlayable.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

namespace ui::messages {

class HintView : public UiView, public core::audio::IZxUiSoundPlayable {
 public:
  Link<engine::canvas::Group> Canvas;
  Link<engine::canvas::TextView> Message;
  Link<engine::canvas::TextView> ButtonText;
  // Its object is inactive for a hint that brings no action.
  Link<engine::canvas::Button> ButtonAccept;
  Link<engine::scene::Object> Left;  // the icon and its background
  // Changed only for a hint with an object type; otherwise Left is hidden and the old sprite can
  // stay.
  Link<engine::canvas::ImageView> ImageIcon;
  Link<engine::scene::Object> ImageVideo;  // shown when accepting plays an advert

  void SetVisible(bool isVisible) {
    // Alpha alone would leave an unseen hint that still takes touches, so input is switched with
    // it.
    Canvas->Alpha = isVisible ? 1 : 0;
    Canvas->Clickable = Canvas->BlocksTouches = isVisible;
  }

  std::string_view TypeName() const override { return "HintView"; }
  std::vector<UiSound> UiSounds() const override { return {{ButtonAccept.Get(), "Click"}}; }
};
DESCRIBE_FIELDS(HintView, Canvas, Message, ButtonText, ButtonAccept, Left, ImageIcon, ImageVideo)

}  // namespace ui::messages
