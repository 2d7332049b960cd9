/*
 * Holds one table from level to required experience and one from action to the experience it
 * earns, and answers lookups in both directions between level and experience.
 */
#pragma once

#include "core/settings/IPlayerBase.h"

namespace core::settings {

struct PlayerExperienceByAction {
  ecs::EPlayerAction Action{};
  int Experience = 0;
};
DESCRIBE(PlayerExperienceByAction, Action, Experience)

struct PlayerProgress {
  // RequiredExperience is a total, not a step from the level before, since GetLevelByExperience
  // compares it directly with the experience given.
  std::vector<PlayerLevelByExperienceVo> LevelByExperienceVos;
  std::vector<PlayerExperienceByAction> ExperienceByActionVos;
};
DESCRIBE(PlayerProgress, LevelByExperienceVos, ExperienceByActionVos)

class PlayerBase : public IPlayerBase {
 public:
  PlayerProgress Data;

  const std::vector<PlayerLevelByExperienceVo>& GetAllLevelsByExperience() const override {
    return Data.LevelByExperienceVos;
  }
  int GetExperienceByLevel(int level) const override;
  int GetExperienceByAction(ecs::EPlayerAction action) const override;
  int GetLevelByExperience(int experience) const override;
  // Is 0 when the level table is empty.
  int MaxLevel() const override;
};

}  // namespace core::settings
