/*
 * Turns a drop of something with a fuel value above 0 into a request naming both items, and
 * ignores anything else. Nothing is moved here.
 */
#include "game/items/slots/FuelDropSlotStrategy.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/action/AddItemFromContainerToFuelSlot.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Fuel.h"

namespace game::items {

void FuelDropSlotStrategy::MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid, ecs::Uid itemUid, int) {
  if (selectedItem.hasFuel() && selectedItem.fuel().Value > 0)
    _action.CreateEntity().AddAddItemFromContainerToFuelSlot(selectedItem.uid().Value, itemUid);
}

}  // namespace game::items
