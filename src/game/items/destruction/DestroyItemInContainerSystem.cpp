/*
 * Marks stacks as destroyed when their count has been set to 0, and takes them out of their
 * container in the same step. Filter picks the empty stacks, and IsKept then spares those that lie
 * in a station other than a chest.
 */
#include "game/items/destruction/DestroyItemInContainerSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Station.h"

namespace game::items {

DestroyItemInContainerSystem::DestroyItemInContainerSystem(ecs::GameContext& game)
    : ReactiveSystem(game, {ecs::GameMatcher::Count().Added()}), _game(game) {}

bool DestroyItemInContainerSystem::Filter(ecs::GameEntity& entity) {
  // A stack that has lost its Count by the time the system runs is treated like one with 0.
  const bool isEmpty = !entity.hasCount() || entity.count().Value == 0;
  return isEmpty && entity.hasInContainer() && !entity.isCraftSlot() && !entity.isDestroyed();
}

// The stacks leave the container at once, because later systems of this frame count what is in it.
void DestroyItemInContainerSystem::React(engine::entities::EntitySpan<ecs::GameEntity> stacks) {
  for (ecs::GameEntity& stack : stacks) {
    // Must come before RemoveInContainer, since IsKept reads the container's uid from that
    // component.
    if (IsKept(stack)) continue;
    stack.RemoveInContainer();
    stack.isDestroyed(true);
  }
}

// A container that is not found, or that is no station, gives false, so its empty stacks go. A
// chest has a Station too and is therefore excluded by type.
bool DestroyItemInContainerSystem::IsKept(const ecs::GameEntity& stack) const {
  const ecs::GameEntity* container = _game.GetEntityWithUid(stack.inContainer().Uid);
  return container && container->hasStation() && container->station().Type != ecs::StationType::Chest;
}

}  // namespace game::items
