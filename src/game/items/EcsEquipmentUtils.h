/*
 * Finds what the player wears and holds by following links between entities. Worn items lie in the
 * container of the equipment entity, while the player entity names the held one by its Uid.
 */
#pragma once

#include "core/settings/WeaponVo.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/Weapon.h"

namespace game::items {

// What the player has put on of a kind, or null.
inline ecs::GameEntity* FindEquippedItem(ecs::GameContext& game, ecs::EEquipmentType type) {
  const ecs::GameEntity* const equipment = game.equipmentEntity();
  if (!equipment) return nullptr;
  for (ecs::GameEntity& item : game.GetEntitiesWithInContainer(equipment->uid().Value))
    if (item.hasEquippable() && item.equippable().Value == type) return &item;
  // Also reached when the equipment container has items, but none of this type.
  return nullptr;
}

// What the player holds, or null.
inline ecs::GameEntity* FindItemInHands(ecs::GameContext& game) {
  const ecs::GameEntity* const player = game.playerEntity();
  return player && player->hasItemInHands() ? game.GetEntityWithUid(player->itemInHands().ItemUid) : nullptr;
}

inline bool HoldsGun(ecs::GameContext& game) {
  const ecs::GameEntity* const item = FindItemInHands(game);
  // The order of the tests matters: weapon() is read only once there is an item that has one.
  // Empty hands and melee weapons both give false.
  return item && item->hasWeapon() && item->weapon().Value->AttackType == core::settings::EAttackType::Range;
}

}  // namespace game::items
