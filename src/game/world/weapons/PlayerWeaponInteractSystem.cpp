/*
 * Writes the interact info anew in each frame from the item in the player's hands. A weapon gives
 * an attack with its reload and wear as fractions, and anything else gives an empty value, without
 * which the offer of an earlier frame would stay.
 */
#include "game/world/weapons/PlayerWeaponInteractSystem.h"

#include "core/settings/WeaponVo.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/Weapon.h"
#include "game/items/EcsEquipmentUtils.h"

namespace game::world {

void PlayerWeaponInteractSystem::Execute() {
  const ecs::GameEntity* const item = FindWeaponInHands();
  if (!item) {
    _game.ReplaceInteractInfo(std::nullopt);
    return;
  }
  const core::settings::WeaponVo& weapon = *item->weapon().Value;
  // With 0.5 s on the countdown and a reload time of 2 s, the reload fraction is 0.25. A weapon
  // that has no countdown or no durability gets 0 for that fraction.
  _game.ReplaceInteractInfo(ecs::InteractInfo{
      .Type = ecs::InteractType::Weapon,
      .Parameters = ecs::WeaponInteractParameters{
          .ReloadCoeff = item->hasCountdown() ? item->countdown().CurrentTimeS / weapon.ReloadTimeSec : 0,
          .WeaponType = weapon.Type,
          .RemainWeaponDurabilityCoeff =
              item->hasDurability() ? item->durability().Value / item->maxDurability().Value : 0}});
}

const ecs::GameEntity* PlayerWeaponInteractSystem::FindWeaponInHands() const {
  const ecs::GameEntity* const item = items::FindItemInHands(_game);
  // An item that is no weapon counts as empty hands.
  return item && item->hasWeapon() ? item : nullptr;
}

}  // namespace game::world
