/*
 * Turns a reward into a request: coins become a change of the player's balance, and objects become
 * an item for the inventory. A resolver answers false to a reward of another kind and does
 * nothing, so resolvers can be tried one after the other.
 */
#include "game/items/rewards/RewardResolvers.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/common/Uid.h"
#include "game/items/ActionExtensions.h"

namespace game::items {

bool CoinsRewardResolver::Resolve(const ecs::RewardVo& reward, const std::string& source) {
  if (reward.RewardType != ecs::ERewardType::Coins) return false;
  _action.CreateEntity().AddChangeCoins(ecs::VirtualBalanceSource{.Name = source, .Argument = {}},
                                        _game.playerEntity()->uid().Value, reward.Amount);
  return true;
}

bool ObjectRewardResolver::Resolve(const ecs::RewardVo& reward, const std::string&) {
  if (reward.RewardType != ecs::ERewardType::Object) return false;
  CreateAddItemInContainer(_action, {.ObjectType = reward.ObjectType,
                                     .Count = reward.Amount,
                                     .ContainerUid = _game.inventoryEntity()->uid().Value,
                                     .Source = ecs::FromReward});
  // True means that the request was made, not that the thing found room.
  return true;
}

}  // namespace game::items
