#include "game/interaction/interacted/RefillBalloonInteractedSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/AddItemFromContainerToFuelSlot.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"

namespace game::interaction {

void RefillBalloonInteractedSystem::React(engine::entities::EntitySpan<ecs::GameEntity> balloons) {
  const ecs::GameEntity* bag = _game.inventoryEntity();
  if (!bag) return;
  for (const ecs::GameEntity& balloon : balloons) {
    const ecs::GameEntity* slot = FindSlot(balloon.uid().Value);
    if (!slot) continue;
    for (const ecs::GameEntity& stack : _game.GetEntitiesWithInContainer(bag->uid().Value))
      if (stack.hasObjectType() && stack.objectType().Value == ecs::ObjectType::Gasoline)
        _action.CreateEntity().AddAddItemFromContainerToFuelSlot(stack.uid().Value, slot->uid().Value);
  }
}

// An open slot with gasoline or, if there is none, an empty one.
const ecs::GameEntity* RefillBalloonInteractedSystem::FindSlot(ecs::Uid balloon) const {
  const ecs::GameEntity* empty = nullptr;
  for (const ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(balloon)) {
    if (!slot.isFuelSlot() || !slot.isAvailable()) continue;
    if (slot.hasObjectType() && slot.objectType().Value == ecs::ObjectType::Gasoline) return &slot;
    if (!slot.hasObjectType() && !empty) empty = &slot;
  }
  return empty;
}

}  // namespace game::interaction
