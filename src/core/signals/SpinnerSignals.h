#pragma once

#include "ecs/model/RewardVo.h"

namespace core {

// How the player has got his turn at the wheel of rewards.
ENUM(SpinType, Free = 0, Ads = 1)

}  // namespace core

namespace signals {

struct SignalSpinCompleted {
  ecs::ERewardType RewardType{};
  int Amount = 0;
  core::SpinType SpinType{};
  double SpinDurationSeconds = 0;
};
DESCRIBE(SignalSpinCompleted, RewardType, Amount, SpinType, SpinDurationSeconds)

}  // namespace signals
