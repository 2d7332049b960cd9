/*
 * Looks for gasoline in the player's bag and asks for it to be moved into a fuel slot of the
 * balloon. Refill makes the requests, FindSlot picks their target, and React reports the outcome.
 */
#include "game/interaction/interacted/RefillBalloonInteractedSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/AddItemFromContainerToFuelSlot.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/ObjectType.h"
#include "game/world/GameSignals.h"

namespace game::interaction {
namespace {

bool IsFull(const ecs::GameEntity& balloon) {
  // A balloon that lacks either value counts as not full. With a maximum of 50, 50 is full and 49
  // is not.
  return balloon.hasFuel() && balloon.hasMaxFuel() && balloon.fuel().Value >= balloon.maxFuel().Value;
}

}  // namespace

void RefillBalloonInteractedSystem::React(engine::entities::EntitySpan<ecs::GameEntity> balloons) {
  // The signal is fired for each balloon, also when the answer is false.
  for (const ecs::GameEntity& balloon : balloons)
    _signals.Fire(signals::SignalRefillBalloon{Refill(balloon)});
}

bool RefillBalloonInteractedSystem::Refill(const ecs::GameEntity& balloon) {
  const ecs::GameEntity* const bag = _game.inventoryEntity();
  const ecs::GameEntity* const slot = FindSlot(balloon.uid().Value);
  bool hasGasoline = false;
  if (!bag || !slot || IsFull(balloon)) return hasGasoline;
  for (const ecs::GameEntity& stack : _game.GetEntitiesWithInContainer(bag->uid().Value))
    if (stack.hasObjectType() && stack.objectType().Value == ecs::ObjectType::Gasoline) {
      // Each stack gets its own request, and all go to the same slot. A true result means that
      // requests were made, not that fuel has arrived.
      _action.CreateEntity().AddAddItemFromContainerToFuelSlot(stack.uid().Value, slot->uid().Value);
      hasGasoline = true;
    }
  return hasGasoline;
}

// An open slot with gasoline or, if there is none, an empty one.
const ecs::GameEntity* RefillBalloonInteractedSystem::FindSlot(ecs::Uid balloon) const {
  const ecs::GameEntity* empty = nullptr;
  for (const ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(balloon)) {
    if (!slot.isFuelSlot() || !slot.isAvailable()) continue;
    // Gasoline wins even if an empty slot came earlier, so the search goes on after the first
    // empty one.
    if (slot.hasObjectType() && slot.objectType().Value == ecs::ObjectType::Gasoline) return &slot;
    if (!slot.hasObjectType() && !empty) empty = &slot;
  }
  return empty;
}

}  // namespace game::interaction
