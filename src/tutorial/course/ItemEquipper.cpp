/*
 * Equips the first item of a type from the bag by creating the same kind of actions as a drag by
 * hand: select, mark as dragged, drop.
 */
#include "tutorial/course/ItemEquipper.h"

#include "game/items/ActionExtensions.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/items/MarkDragged.h"

namespace tutorial {

void ItemEquipper::Equip(ecs::ObjectType type) {
  const ecs::GameEntity* bag = _game.inventoryEntity();
  const ecs::GameEntity* worn = _game.equipmentEntity();
  ecs::GameEntity* item = bag ? _containers.GetFirstItemByTypeFromContainer(type, bag->uid().Value) : nullptr;
  if (!item || !worn || !item->hasEquippable()) return;
  const ecs::EEquipmentType kind = item->equippable().Value;
  // An item worn in this kind of slot stays, even if it is of another object type.
  if (game::items::FindEquippedItem(_game, kind)) return;

  game::items::CreateSelectSlot(_action, item->uid().Value);
  game::items::MarkDragged(_game, *item);
  // The target slot follows from the equipment kind, as do the rules for the drop.
  game::items::CreateDropContainerSlot(_action, worn->uid().Value, ecs::Uid::Empty, _slots.GetIndex(kind),
                                       _rules.ForEquipment(kind));
}

}  // namespace tutorial
