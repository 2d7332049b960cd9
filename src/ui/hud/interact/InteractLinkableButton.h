#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/TextView.h"
#include "engine/canvas/panels/Theme.h"
#include "ui/hud/interact/InteractLinkableObject.h"

namespace ui::hud {

// Shows what a press will do: a sign, a word, and the durability of the tool or weapon.
class InteractLinkableButton : public InteractLinkableObject<InteractLinkableButton> {
 public:
  InteractLinkableButton(Processors processors, const engine::canvas::panels::Theme& theme)
      : InteractLinkableObject(std::move(processors)), _sprites(theme.Sprites()) {}

  Link<engine::canvas::ImageView> ImageIcon;
  Link<engine::scene::Object> ShadowTextInteract;  // the background of the word
  Link<engine::canvas::TextView> TextInteract;
  Link<engine::scene::Object> ImageIconUnavailable;  // lies below the icon
  Link<engine::scene::Object> IdleSign;              // shown while a press would do nothing
  Link<engine::scene::Object> DurabilityElements;
  Link<engine::canvas::ImageView> ImageFillDurability;
  Link<engine::canvas::ImageView> ImageFillReload;
  Link<engine::canvas::Button> ButtonInteract;
  Link<engine::canvas::Group> ToolImageGroup;

  void ShowIcon(const std::string& name);
  void ShowWord(std::string word);
  void SetAvailable(bool isAvailable);

  // After a tool, the weapon takes up to three frames to come back into the player's hands. The button waits
  // for it, or it would blink.
  void OnInteractInfo(ecs::GameEntity& aim, std::optional<ecs::InteractInfo> value) override {
    if (value) _emptyFrames = 0;
    if (value || ++_emptyFrames > 3) InteractLinkableObject::OnInteractInfo(aim, std::move(value));
  }
  void Reset() override;

 private:
  const engine::canvas::Sprites& _sprites;
  int _emptyFrames = 0;
};
DESCRIBE_FIELDS(InteractLinkableButton, ImageIcon, ShadowTextInteract, TextInteract, ImageIconUnavailable,
                IdleSign, DurabilityElements, ImageFillDurability, ImageFillReload, ButtonInteract,
                ToolImageGroup)

using IInteractButtonProcessor = IInteractProcessor<InteractLinkableButton>;

}  // namespace ui::hud
