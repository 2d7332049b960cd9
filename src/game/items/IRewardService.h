#pragma once

#include <string>

#include "ecs/model/RewardVo.h"

namespace game::items {

// Gives the player what he has earned.
class IRewardService {
 public:
  virtual ~IRewardService() = default;
  virtual void Collect(const ecs::RewardVo& reward, const std::string& source) = 0;  // throws for other kinds
};

}  // namespace game::items
