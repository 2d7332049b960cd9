#pragma once

#include "core/settings/ISpinnerRewards.h"

namespace core::settings {

class SpinnerRewards : public ISpinnerRewards {
 public:
  std::vector<ecs::RewardVo> Data;

  const std::vector<ecs::RewardVo>& AllRewards() const override { return Data; }
};

}  // namespace core::settings
