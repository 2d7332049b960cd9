/*
 * Fills the interact button for the thing aimed at. The button has been reset before these calls,
 * so each method sets just what differs from the idle state. Icons come by interact type for
 * simple deeds, and by item type for tools and weapons.
 */
#include "ui/hud/interact/ButtonProcessors.h"

namespace ui::hud {

using ecs::InteractParameters;

namespace {

constexpr float Missing = 0.45f;  // opacity of a tool that the player does not have

}  // namespace

void DeedProcessor::ProcessInteractSuccess(InteractLinkableButton& button,
                                           const InteractParameters& parameters) {
  button.ShowIcon(_icons.Get(_iconOf));
  // Word is virtual, so a derived class can choose the word by the thing itself.
  button.ShowWord(Word(parameters));
}

std::string UsableProcessor::Word(const InteractParameters& parameters) const {
  const ecs::GameEntity* thing = _game.GetEntityWithUid(ecs::GetInteractedObjectUid(parameters));
  // A thing that is no longer found gets the usual word too, here "Use".
  return thing && thing->isDropContainer() ? "Open" : DeedProcessor::Word(parameters);
}

void ResourceProcessor::ProcessInteractSuccess(InteractLinkableButton& button, const InteractParameters& of) {
  // CanProcess has let through the Resource type alone; std::get throws if the parameters hold
  // another alternative.
  const auto& resource = std::get<ecs::ResourceInteractParameters>(of);
  button.ShowIcon(_icons.GetIconObject(resource.ToolTypeRequired));
  button.ShowWord("Harvest");
  button.ImageFillDurability->Amount = resource.RemainToolDurabilityCoeff;
}

void ResourceProcessor::ProcessInteractFail(InteractLinkableButton& button, const InteractParameters& of) {
  button.ShowIcon(_icons.GetIconObject(std::get<ecs::ResourceInteractParameters>(of).ToolTypeRequired));
  button.ShowWord("No Tool");
  // Reset sets the opacity back to 1 before the next thing is shown.
  button.ToolImageGroup->Alpha = Missing;
}

// Sets no word, so the background of the word stays hidden as Reset left it.
void WeaponProcessor::ProcessInteractSuccess(InteractLinkableButton& button, const InteractParameters& of) {
  const auto& weapon = std::get<ecs::WeaponInteractParameters>(of);
  button.ShowIcon(_icons.GetIconObject(weapon.WeaponType));
  button.DurabilityElements->SetActive(true);
  button.ImageFillDurability->Amount = weapon.RemainWeaponDurabilityCoeff;
  button.ImageFillReload->Amount = weapon.ReloadCoeff;
}

}  // namespace ui::hud
