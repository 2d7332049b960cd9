/*
 * Answers questions about levels and experience by searching the tables in Data. A level or an
 * action without an entry gives 0.
 */
#include "core/settings/PlayerBase.h"

#include <limits>

#include "core/settings/FindFirst.h"

namespace core::settings {

int PlayerBase::GetExperienceByLevel(int level) const {
  const auto* found = FindFirst(Data.LevelByExperienceVos, &PlayerLevelByExperienceVo::Level, level);
  return found ? found->RequiredExperience : 0;
}

int PlayerBase::GetExperienceByAction(ecs::EPlayerAction action) const {
  const auto* found = FindFirst(Data.ExperienceByActionVos, &PlayerExperienceByAction::Action, action);
  return found ? found->Experience : 0;
}

int PlayerBase::GetLevelByExperience(int experience) const {
  int highest = 0;
  // Scans the whole table, so its order does not matter. With level 2 at 100 and level 3 at 250,
  // 120 experience gives 2, and 50 gives 0.
  for (const PlayerLevelByExperienceVo& level : Data.LevelByExperienceVos)
    if (level.RequiredExperience <= experience) highest = std::max(highest, level.Level);
  return highest;
}

int PlayerBase::MaxLevel() const {
  // The largest int reaches any threshold an int can hold, so the highest level comes out.
  return GetLevelByExperience(std::numeric_limits<int>::max());
}

}  // namespace core::settings
