/*
 * Relates levels to experience in both directions: what a level requires, and which level an
 * amount of experience gives. It also tells what an action is worth, and hands out the whole table
 * for callers that need every step.
 */
#pragma once

#include <vector>

#include "ecs/model/EPlayerAction.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct PlayerLevelByExperienceVo {
  int Level = 0;
  int RequiredExperience = 0;
};
DESCRIBE(PlayerLevelByExperienceVo, Level, RequiredExperience)

class IPlayerBase {
 public:
  virtual ~IPlayerBase() = default;
  // 0 when nothing is set.
  virtual const std::vector<PlayerLevelByExperienceVo>& GetAllLevelsByExperience() const = 0;
  virtual int GetExperienceByLevel(int level) const = 0;
  virtual int GetExperienceByAction(ecs::EPlayerAction action) const = 0;
  virtual int GetLevelByExperience(int experience) const = 0;
  virtual int MaxLevel() const = 0;
};

}  // namespace core::settings
