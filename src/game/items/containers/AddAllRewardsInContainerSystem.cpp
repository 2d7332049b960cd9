/*
 * Adds rewards one after another and undoes them all if one does not fit. CarryOut notes the
 * counts of the stacks in the container and tries the rewards. Then it either restores the noted
 * state or pays out the coins put aside, and last it reports the outcome to the caller.
 */
#include "game/items/containers/AddAllRewardsInContainerSystem.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "game/items/containers/GiveCoins.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

void AddAllRewardsInContainerSystem::CarryOut(const Request& request) {
  const bool isInventory = IsInventory(_game, request.ContainerUid);
  int coins = 0;
  Remember(request.ContainerUid);
  // all_of stops at the first reward that does not fit, so the later ones are not tried. An empty
  // list counts as success.
  const bool isAllAdded = std::ranges::all_of(request.Rewards, [&](const ecs::RewardVo& reward) {
    const bool isCoins =
        reward.RewardType == ecs::ERewardType::Coins || reward.ObjectType == ecs::ObjectType::Coin;
    if (isInventory && isCoins) {
      // Only summed here, because Restore knows stacks and could not take back coins already
      // given. With 5 coins and a thing that does not fit, no coins are paid.
      coins += reward.Amount;
      return true;
    }
    // Either field is enough to mark a reward as coins, so the type is set to Coin for containers
    // that hold them as stacks.
    const ecs::ObjectType type = isCoins ? ecs::ObjectType::Coin : reward.ObjectType;
    const int capacity = _objects.GetObject(type).MaxItemCountInSlot;
    return _containerService.AddItem(type, reward.Amount, capacity, request.ContainerUid).Success;
  });
  if (!isAllAdded)
    Restore(request.ContainerUid);
  else if (coins > 0)
    GiveCoins(_game, _action, coins, "AddToInventory", request.InSource);
  if (request.ResultAction) request.ResultAction(isAllAdded);
}

void AddAllRewardsInContainerSystem::Remember(ecs::Uid container) {
  _counts.clear();
  for (const ecs::GameEntity& stack : _game.GetEntitiesWithInContainer(container))
    _counts[stack.uid().Value] = CountOf(stack);
}

// New stacks leave the container at once, so that no later request of this frame adds to them.
void AddAllRewardsInContainerSystem::Restore(ecs::Uid container) {
  for (ecs::GameEntity& stack : _game.GetEntitiesWithInContainer(container)) {
    if (const auto before = _counts.find(stack.uid().Value); before != _counts.end()) {
      stack.ReplaceCount(before->second);
    } else {
      stack.RemoveInContainer();
      stack.isDestroyed(true);
    }
  }
}

}  // namespace game::items
