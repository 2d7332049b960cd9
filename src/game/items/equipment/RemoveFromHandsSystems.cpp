/*
 * Takes an item out of its owner's hands and clears its owner, if it is still the one held there.
 */
#include "game/items/equipment/RemoveFromHandsSystems.h"

#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ItemInHands.h"

namespace game::items {

void ARemoveEquippedItemOrToolFromHandsSystem::React(engine::entities::EntitySpan<ecs::GameEntity> items) {
  for (ecs::GameEntity& item : items) {
    // The owner is read unchecked, so the Filter of a derived system must demand hasOwner().
    ecs::GameEntity* const owner = _game.GetEntityWithUid(item.owner().Uid);
    if (!owner || !owner->hasItemInHands() || owner->itemInHands().ItemUid != item.uid().Value) continue;
    owner->RemoveItemInHands();
    item.RemoveOwner();
  }
}

}  // namespace game::items
