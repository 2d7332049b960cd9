/*
 * Switches the parts of the button between an idle state and a described action. ShowIcon and
 * ShowWord mostly switch parts on, so Reset must come before them, or gauges of the previous thing
 * would remain.
 */
#include "ui/hud/interact/InteractLinkableButton.h"

namespace ui::hud {

void InteractLinkableButton::ShowIcon(const std::string& name) {
  ImageIcon->Sprite = _sprites.Find(name);
  ImageIcon->Owner().SetActive(true);
  ImageIconUnavailable->SetActive(true);
  IdleSign->SetActive(false);
}

void InteractLinkableButton::ShowWord(std::string word) {
  TextInteract->SetText(std::move(word));
  ShadowTextInteract->SetActive(true);
}

void InteractLinkableButton::SetAvailable(bool isAvailable) {
  ButtonInteract->Interactable = isAvailable;
  // The fail case of ResourceProcessor writes this same opacity, so the later call wins.
  ToolImageGroup->Alpha = isAvailable ? 1 : 0.25f;
}

void InteractLinkableButton::Reset() {
  ImageIcon->Owner().SetActive(false);
  ImageIconUnavailable->SetActive(false);
  IdleSign->SetActive(true);
  ShadowTextInteract->SetActive(false);
  DurabilityElements->SetActive(false);
  ImageFillDurability->Amount = 0;
  ImageFillReload->Amount = 0;
  ToolImageGroup->Alpha = 1;
}

}  // namespace ui::hud
