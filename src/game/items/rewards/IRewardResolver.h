#pragma once

#include <string>

#include "ecs/model/RewardVo.h"

namespace game::items {

// Gives one kind of reward.
class IRewardResolver {
 public:
  virtual ~IRewardResolver() = default;
  virtual bool Resolve(const ecs::RewardVo& reward, const std::string& source) = 0;  // false: not my kind
};

}  // namespace game::items
