/*
 * Carries out a request to equip an item: the item of the same kind worn before loses its mark,
 * the new one gets the player as its owner, and a signal follows once the state is set.
 */
#include "game/items/equipment/EquipItemSystem.h"

#include "ecs/model/common/Owner.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/CraftSignals.h"
#include "game/items/EcsEquipmentUtils.h"

namespace game::items {

using ecs::EEquipmentType;
using ecs::GameEntity;

void EquipItemSystem::CarryOut(const Request& request) {
  GameEntity* const player = _game.playerEntity();
  GameEntity* const item = _game.GetEntityWithUid(request.ItemUid);
  if (!player || !item) return;  // the item may have gone since the request was made in the last frame

  const EEquipmentType kind = item->hasEquippable() ? item->equippable().Value : EEquipmentType::None;
  if (item->hasEquippable())
    if (GameEntity* const before = FindEquippedItem(_game, kind); before && before != item)
      before->isEquipped(false);
  // A tool without Equippable arrives here with the kind None: it goes into the hands but takes
  // the mark from no other item.
  if (kind == EEquipmentType::Weapon || item->isTool()) TakeIntoHands(*player, *item);
  item->ReplaceOwner(player->uid().Value);
  item->isEquipped(true);
  _signals.Fire(signals::SignalEquipItem{.ItemType = item->objectType().Value, .EquipmentType = kind});
}

void EquipItemSystem::TakeIntoHands(GameEntity& player, const GameEntity& item) {
  const ecs::Uid uid = item.uid().Value;
  // Equipping what the hands already hold leaves the component as it is.
  if (!player.hasItemInHands() || player.itemInHands().ItemUid != uid)
    player.ReplaceItemInHands(uid, item.objectType().Value);
}

}  // namespace game::items
