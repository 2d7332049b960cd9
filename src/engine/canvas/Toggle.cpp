/*
 * Shows the "On" or "Off" child that matches the state and keeps one-of-many neighbours exclusive.
 */
#include "engine/canvas/Toggle.h"

namespace engine::canvas {

void Toggle::OnCreated() {
  Control::OnCreated();
  IsOn.Set(StartsOn);
  _shown = IsOn.On([this](bool isOn) { Show(isOn); });
}

void Toggle::Show(bool isOn) {
  for (scene::Object* child : Owner().Children()) {
    if (child->Name() == "On") child->SetActive(isOn);
    if (child->Name() == "Off") child->SetActive(!isOn);
  }
  // Neighbours set to false below run their own Show, which returns here, so the calls don't go in
  // circles.
  if (!isOn || !OneOfMany || !Owner().Parent()) return;
  for (const scene::Object* neighbour : std::vector(Owner().Parent()->Children()))
    if (auto* other = neighbour->Get<Toggle>(); other && other != this && other->OneOfMany)
      other->IsOn.Set(false);
}

}  // namespace engine::canvas
