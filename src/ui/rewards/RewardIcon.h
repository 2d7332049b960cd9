#pragma once

#include "engine/canvas/Group.h"
#include "ui/framework/UiView.h"

namespace ui::rewards {

// What flies from a reward to its counter.
class RewardIcon : public UiView {
 public:
  Link<engine::canvas::Group> Visibility;
};
class CoinIcon : public RewardIcon {};
DESCRIBE_FIELDS(CoinIcon, Visibility)
class ExperienceIcon : public RewardIcon {};
DESCRIBE_FIELDS(ExperienceIcon, Visibility)

}  // namespace ui::rewards
