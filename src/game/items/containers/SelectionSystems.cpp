/*
 * Moves the selection mark between stacks. Selecting by type finds a stack and passes its uid on
 * to CreateSelectSlot, so the rule of one selected stack per container is kept in one place,
 * SelectSlotSystem.
 */
#include "game/items/containers/SelectionSystems.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/InContainer.h"
#include "game/items/ActionExtensions.h"

namespace game::items {

void SelectSlotSystem::CarryOut(const Request& request) {
  ecs::GameEntity* selected = _game.GetEntityWithUid(request.ItemUid);
  if (!selected || !selected->hasInContainer()) return;
  // This loop clears the chosen stack too, so its own mark must be set after it.
  for (ecs::GameEntity& stack : _game.GetEntitiesWithInContainer(selected->inContainer().Uid))
    stack.isSelectedItem(false);
  selected->isSelectedItem(true);
}

void UnselectSlotSystem::CarryOut(const Request& request) {
  if (ecs::GameEntity* stack = _game.GetEntityWithUid(request.ItemUid)) stack->isSelectedItem(false);
}

void SelectItemInContainerSystem::CarryOut(const Request& request) {
  const ecs::GameEntity* stack =
      _containerService.GetFirstItemByTypeFromContainer(request.Type, request.ContainerUid);
  if (stack) CreateSelectSlot(_action, stack->uid().Value);
}

}  // namespace game::items
