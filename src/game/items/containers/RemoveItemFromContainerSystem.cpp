/*
 * Carries out a removal by lowering the count of a stack and then telling the rest of the game
 * with a signal. An emptied stack stays in its container with a count of 0 until it is cleared
 * away later.
 */
#include "game/items/containers/RemoveItemFromContainerSystem.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalRemoveItemFromContainer.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

void RemoveItemFromContainerSystem::CarryOut(const Request& request) {
  ecs::GameEntity* stack = _game.GetEntityWithUid(request.ItemUid);
  // The stack may have gone since the request was made; then no signal is sent.
  if (!stack) return;
  const ecs::ObjectType type = stack->objectType().Value;
  const int left = CountOf(*stack) - request.RemovedCount;
  engine::LogInfo(engine::Format("[RemoveFromContainerSystem] item: {0}, newCount: {1}, removed count: {2}",
                                 type, left, request.RemovedCount));
  // The difference can fall below zero, but a count must not. Taking 5 from a stack of 3 logs -2
  // and stores 0.
  stack->ReplaceCount(std::max(left, 0));
  _signal.CreateEntity().AddSignalRemoveItemFromContainer(
      signals::SignalRemoveItemFromContainer{.ObjectType = type,
                                             .SourceUid = request.ItemUid,
                                             .RemovedCount = request.RemovedCount,
                                             .ContainerUid = request.ContainerUid,
                                             .IsInventory = IsInventory(_game, request.ContainerUid),
                                             .Source = request.Source});
}

}  // namespace game::items
