#pragma once

#include "core/settings/ISpinnerRewards.h"

namespace core::settings {

class SpinnerRewards : public ISpinnerRewards {
 public:
  std::vector<ecs::RewardVo> Data;

  const std::vector<ecs::RewardVo>& AllRewards() const override { return Data; }
  static std::string FaultIn(const std::vector<ecs::RewardVo>& rewards);  // empty when there is none
};

}  // namespace core::settings
