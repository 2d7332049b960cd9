#pragma once

#include <vector>

#include "engine/describe/Describe.h"

namespace core::settings {

struct PlayerLevelProgression {
  int PlayerLevel = 0;
  int XpToNextLevel = 0;  // below it the player is still at this level
};
DESCRIBE(PlayerLevelProgression, PlayerLevel, XpToNextLevel)

class IPlayerXpProgressionVo {
 public:
  virtual ~IPlayerXpProgressionVo() = default;
  virtual const std::vector<PlayerLevelProgression>& PlayerXpProgressions() const = 0;
};

}  // namespace core::settings
