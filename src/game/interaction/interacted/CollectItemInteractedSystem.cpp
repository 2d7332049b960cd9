#include "game/interaction/interacted/CollectItemInteractedSystem.h"

#include "core/settings/IEquipmentSlots.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/ActionExtensions.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/items/IContainerService.h"

namespace game::interaction {

void CollectItemInteractedSystem::React(engine::entities::EntitySpan<ecs::GameEntity> things) {
  const ecs::GameEntity* inventory = _game.inventoryEntity();
  if (!inventory) return;
  for (ecs::GameEntity& thing : things) {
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
    }
    items::CreateAddItemInContainer(_action, std::move(taken));
    // Coins go into the purse, which always has room, and no SuccessAction is called for them.
    if (thing.objectType().Value == ecs::ObjectType::Coin) TakeAway(thing);
  }
}

bool CollectItemInteractedSystem::MustBePutOn(const ecs::GameEntity& thing) const {
  return thing.hasEquippable() && _game.equipmentEntity() &&
         !items::FindEquippedItem(_game, thing.equippable().Value) &&
         !_containers.CanAddItem(thing.objectType().Value, 1, _game.inventoryEntity()->uid().Value);
}

void CollectItemInteractedSystem::TakeAway(ecs::GameEntity& thing) {
  items::CreateRemoveInteracting(_action, thing.uid().Value);
  thing.isTemp(true);
  thing.isDestroyed(true);
  _action.CreateEntity().AddPlayerAction(ecs::EPlayerAction::Collect, 1.0f);
}

}  // namespace game::interaction
