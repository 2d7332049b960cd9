/*
 * Offers a reward to the resolvers in turn until one accepts it, and throws when none does.
 */
#include "game/items/rewards/RewardService.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/base/Format.h"

namespace game::items {

void RewardService::Collect(const ecs::RewardVo& reward, const std::string& source) {
  const auto resolves = [&](IRewardResolver* resolver) { return resolver->Resolve(reward, source); };
  // any_of stops at the first true, so list order decides between resolvers that could both take a
  // reward.
  if (std::ranges::any_of(_resolvers, resolves)) return;
  throw engine::Error(engine::Format(
      "[RewardService] Cannot find resolver for reward: RewardType: {0}, ObjectType: {1}, Amount: {2}",
      reward.RewardType, reward.ObjectType, reward.Amount));
}

}  // namespace game::items
