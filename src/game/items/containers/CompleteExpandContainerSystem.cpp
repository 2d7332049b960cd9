/*
 * Adds slots to a container, runs the action that was waiting for them and signals the new size.
 */
#include "game/items/containers/CompleteExpandContainerSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/signal/SignalCompleteContainerExpand.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

void CompleteExpandContainerSystem::CarryOut(const Request& request) {
  // For a container that is gone, there are no slots, no action and no signal.
  if (!_game.GetEntityWithUid(request.ContainerUid)) return;
  const int slots = _containerService.AddNewSlots(request.ContainerUid, request.AddNewSlots);
  // Runs after the slots are added, so that an action which moves things into the container finds
  // the room.
  if (request.ExecuteAction) request.ExecuteAction();
  // A price of 50 is signalled as 50 if paid in coins, and as 0 for any other source.
  const bool isPaidWithCoins = request.SourceType == ecs::CompleteActionSourceType::Coins;
  _signal.CreateEntity().AddSignalCompleteContainerExpand(
      signals::SignalContainerExpand{.ContainerUid = request.ContainerUid,
                                     .AddedSlots = request.AddNewSlots,
                                     .TotalSlots = slots,
                                     .IsInventory = IsInventory(_game, request.ContainerUid),
                                     .SourceType = request.SourceType,
                                     .Price = isPaidWithCoins ? request.Price : 0});
}

}  // namespace game::items
