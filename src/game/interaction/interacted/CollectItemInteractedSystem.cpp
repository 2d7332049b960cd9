/*
 * Turns each thing picked up into a request to add one of it to a container, by default the
 * player's bag. MustBePutOn can redirect the request to an equipment slot; failing that,
 * NeedsAnotherSlot can have the bag grow first. Apart from coins, a thing leaves the world only
 * when the request's SuccessAction calls TakeAway, so it stays if that is not called.
 */
#include "game/interaction/interacted/CollectItemInteractedSystem.h"

#include "core/settings/IEquipmentSlots.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalCompleteContainerExpand.h"
#include "game/items/ActionExtensions.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/items/IContainerService.h"
#include "game/items/containers/Stacks.h"

namespace game::interaction {

void CollectItemInteractedSystem::React(engine::entities::EntitySpan<ecs::GameEntity> things) {
  const ecs::GameEntity* inventory = _game.inventoryEntity();
  if (!inventory) return;
  for (ecs::GameEntity& thing : things) {
    // The success action keeps the uid and looks the thing up again, since the entity may be gone
    // when it runs.
    const ecs::Uid uid = thing.uid().Value;
    ecs::AddItemToContainerData taken{.ObjectType = thing.objectType().Value,
                                      .Count = 1,
                                      .ContainerUid = inventory->uid().Value,
                                      .Source = ecs::ItemToContainerSource::Loot,
                                      .SuccessAction = [this, uid](ecs::Uid) {
                                        if (auto* found = _game.GetEntityWithUid(uid)) TakeAway(*found);
                                      }};
    if (MustBePutOn(thing)) {
      taken.ContainerUid = _game.equipmentEntity()->uid().Value;
      taken.MaxItemCountInSlot = 1;
      taken.SlotIndex = _slots.GetIndex(thing.equippable().Value);
    } else if (NeedsAnotherSlot(thing)) {
      // The slot must exist before the request is made, or the thing would still find no room.
      AddSlot(taken.ContainerUid);
    }
    items::CreateAddItemInContainer(_action, std::move(taken));
    // Coins go into the purse, which always has room, and no SuccessAction is called for them.
    if (thing.objectType().Value == ecs::ObjectType::Coin) TakeAway(thing);
  }
}

// Wearing is the second choice: if the bag can take one more, the answer is false even when the
// equipment slot is free. React has already made sure that there is an inventory.
bool CollectItemInteractedSystem::MustBePutOn(const ecs::GameEntity& thing) const {
  return thing.hasEquippable() && _game.equipmentEntity() &&
         !items::FindEquippedItem(_game, thing.equippable().Value) &&
         !_containers.CanAddItem(thing.objectType().Value, 1, _game.inventoryEntity()->uid().Value);
}

bool CollectItemInteractedSystem::NeedsAnotherSlot(const ecs::GameEntity& thing) const {
  const ecs::ObjectType type = thing.objectType().Value;
  const ecs::GameEntity& bag = *_game.inventoryEntity();
  // CanGrow comes last, so a bag with room is never enlarged.
  return _lessons.SentFor.contains(type) && !_containers.CanAddItem(type, 1, bag.uid().Value) &&
         items::CanGrow(bag);
}

void CollectItemInteractedSystem::AddSlot(ecs::Uid bag) {
  const int slots = _containers.AddNewSlots(bag, 1);
  _signal.CreateEntity().AddSignalCompleteContainerExpand(signals::SignalContainerExpand{
      .ContainerUid = bag, .AddedSlots = 1, .TotalSlots = slots, .IsInventory = true});
}

void CollectItemInteractedSystem::TakeAway(ecs::GameEntity& thing) {
  items::CreateRemoveInteracting(_action, thing.uid().Value);
  // The flag keeps InteractedSystem from passing this thing on again.
  thing.isTemp(true);
  thing.isDestroyed(true);
  _action.CreateEntity().AddPlayerAction(ecs::EPlayerAction::Collect, 1.0f);
}

}  // namespace game::interaction
