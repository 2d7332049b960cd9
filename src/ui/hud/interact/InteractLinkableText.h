#pragma once

#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/hud/interact/InteractLinkableObject.h"

namespace ui::hud {

// The name of what the player aims at, under his crosshair.
class InteractLinkableText : public InteractLinkableObject<InteractLinkableText> {
 public:
  using InteractLinkableObject::InteractLinkableObject;

  Link<engine::canvas::ImageView> ShadowText;  // its background; may be missing
  Link<engine::canvas::TextView> Text;

  void ShowText(std::string text, bool onGround) {
    Text->SetText(std::move(text));
    ShadowText->SetEnabled(onGround);
    Text->Owner().SetActive(true);
  }
  void Reset() override {
    Text->Owner().SetActive(false);
    ShadowText->SetEnabled(false);
  }
};
DESCRIBE_FIELDS(InteractLinkableText, ShadowText, Text)

using IInteractTextProcessor = IInteractProcessor<InteractLinkableText>;

}  // namespace ui::hud
