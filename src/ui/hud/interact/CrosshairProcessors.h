/*
 * Decides what the crosshair shows for a type of interaction. Types that differ just in their icon
 * share one template, and the weapon has its own class because it shows marks instead of an icon.
 * None of them handles failure, so the crosshair then stays as Reset left it, with the plain dot.
 */
#pragma once

#include "core/settings/IInteractingIconBase.h"
#include "ui/hud/interact/InteractLinkableCrosshair.h"

// Choose the sign in the crosshair for each kind of thing. Notes have none.
namespace ui::hud {

// Type is both the filter and the key of the icon: with Loot, it accepts Loot alone and asks for
// the aimable icon of Loot.
template <ecs::InteractType Type>
class SignCrosshairProcessor : public IInteractCrosshairProcessor {
 public:
  explicit SignCrosshairProcessor(const core::settings::IInteractingIconBase& icons) : _icons(icons) {}
  bool CanProcess(const ecs::InteractInfo& info) const override { return info.Type == Type; }
  void ProcessInteractSuccess(InteractLinkableCrosshair& crosshair, const ecs::InteractParameters&) override {
    crosshair.ShowSign(_icons.GetAimable(Type));
  }

 private:
  const core::settings::IInteractingIconBase& _icons;
};

using LootCrosshairProcessor = SignCrosshairProcessor<ecs::InteractType::Loot>;
using ResourceCrosshairProcessor = SignCrosshairProcessor<ecs::InteractType::Resource>;
using UsableCrosshairProcessor = SignCrosshairProcessor<ecs::InteractType::Usable>;
using PlacedObjectCrosshairProcessor = SignCrosshairProcessor<ecs::InteractType::PlacedObject>;
using StationCrosshairProcessor = SignCrosshairProcessor<ecs::InteractType::Station>;

struct WeaponCrosshairProcessor : IInteractCrosshairProcessor {
  bool CanProcess(const ecs::InteractInfo& info) const override {
    return info.Type == ecs::InteractType::Weapon;
  }
  void ProcessInteractSuccess(InteractLinkableCrosshair& crosshair, const ecs::InteractParameters&) override {
    // Unlike ShowSign, this does not hide the dot, so the marks appear around it.
    crosshair.ShowWeapon();
  }
};

}  // namespace ui::hud
