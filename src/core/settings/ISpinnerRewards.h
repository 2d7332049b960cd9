/*
 * Hands out the full list of rewards; choosing among them is the caller's part.
 */
#pragma once

#include <vector>

#include "ecs/model/RewardVo.h"

namespace core::settings {

class ISpinnerRewards {
 public:
  virtual ~ISpinnerRewards() = default;
  virtual const std::vector<ecs::RewardVo>& AllRewards() const = 0;
};

}  // namespace core::settings
