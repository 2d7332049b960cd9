/*
 * Checks a list of wheel rewards and returns a text about the first fault it meets, or no text
 * when the list can be used.
 */
#include "core/settings/SpinnerRewards.h"

#include "engine/base/Format.h"

namespace core::settings {

std::string SpinnerRewards::FaultIn(const std::vector<ecs::RewardVo>& rewards) {
  constexpr std::size_t Most = 24;  // pieces that fit on the wheel
  constexpr int MostOfOne = 1'000'000;
  if (rewards.empty() || rewards.size() > Most)
    return engine::Format("{0} rewards do not fit on the wheel", rewards.size());
  // The kind is checked before the amount, and the first bad reward ends the search; amounts of 1
  // and 1,000,000 still pass.
  for (const ecs::RewardVo& reward : rewards) {
    if (reward.RewardType != ecs::ERewardType::Coins && reward.RewardType != ecs::ERewardType::Experience)
      return engine::Format("the wheel gives coins and experience, not {0}", reward.RewardType);
    if (reward.Amount < 1 || reward.Amount > MostOfOne)
      return engine::Format("{0} is no reward", reward.Amount);
  }
  return {};
}

}  // namespace core::settings
