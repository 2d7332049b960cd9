/*
 * Ties two separate lists of rewards to one level of the diary; both start out empty.
 */
#pragma once

#include <vector>

#include "ecs/model/RewardVo.h"

namespace core::settings {

struct DiaryLevelRewardVo {
  int DiaryLevel = 0;
  std::vector<ecs::RewardVo> RegularRewards;
  std::vector<ecs::RewardVo> FullRewards;
};
DESCRIBE(DiaryLevelRewardVo, DiaryLevel, RegularRewards, FullRewards)

}  // namespace core::settings
