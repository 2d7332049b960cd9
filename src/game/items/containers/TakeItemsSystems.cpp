/*
 * Moves the contents of a container into the player's inventory on request. Both systems look the
 * container up, hand the move to the container service, and then create an entity that reports the
 * request as complete with the same source. They differ in the last argument of the move, 1 or 2,
 * and in what they accept: doubling is refused for anything but a drop container. A container that
 * is gone by now ends the request without a completion.
 */
#include "game/items/containers/TakeItemsSystems.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/action/CompleteTakeAllItemsFromContainer.h"
#include "ecs/model/action/CompleteTakeDoubleItemsFromContainer.h"
#include "ecs/model/common/Uid.h"
#include "engine/base/Log.h"

namespace game::items {

using ecs::ItemToContainerSource;

void TakeAllItemsFromContainerSystem::CarryOut(const Request& request) {
  const ecs::GameEntity* container = _game.GetEntityWithUid(request.ContainerUid);
  if (!container) return;
  const auto source = container->isDropContainer() ? ItemToContainerSource::DropContainer
                                                   : ItemToContainerSource::OtherContainer;
  _containerService.MoveItemsFromOneContainerToAnother(request.ContainerUid,
                                                       _game.inventoryEntity()->uid().Value, source, 1);
  _action.CreateEntity().AddCompleteTakeAllItemsFromContainer(request.ContainerUid, source);
}

void TakeDoubleItemsFromContainerSystem::CarryOut(const Request& request) {
  const ecs::GameEntity* container = _game.GetEntityWithUid(request.ContainerUid);
  if (!container) return;
  // Checked before the move, so that a refused request leaves the container as it is and reports
  // no completion.
  if (!container->isDropContainer()) {
    engine::LogInfo("Cannot take double items, not a drop container");
    return;
  }
  const auto source = ItemToContainerSource::DropContainer;
  _containerService.MoveItemsFromOneContainerToAnother(request.ContainerUid,
                                                       _game.inventoryEntity()->uid().Value, source, 2);
  _action.CreateEntity().AddCompleteTakeDoubleItemsFromContainer(request.ContainerUid, source, 2);
}

}  // namespace game::items
