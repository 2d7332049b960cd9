#pragma once

#include <optional>

#include "core/storage/AppVersionService.h"
#include "engine/describe/Describe.h"

// What daily quests remember among the player's settings. Each change is stored.
namespace quests {

inline constexpr std::string_view DailyQuestsProgressKey = "DailyQuestsProgress";
inline constexpr std::string_view QuestConditionParamsKey = "DailyQuestConditionParams";
inline constexpr std::string_view DailyQuestAppVersionKey = "DailyQuestAppVersionKey";

struct ClaimQuestInfo {
  int QuestIndex = 0;
  bool X2 = false;  // for an advert
};
DESCRIBE(ClaimQuestInfo, QuestIndex, X2)

struct DailyQuestsProgress {
  int FirstQuestIndex = 0;                // with which the day begins
  std::vector<ClaimQuestInfo> ClaimInfo;  // of this day
  std::string UpdateQuestsUtcTime;        // when it began: "12/18/2019 10:00:00"
};
DESCRIBE(DailyQuestsProgress, FirstQuestIndex, ClaimInfo, UpdateQuestsUtcTime)

std::optional<DailyQuestsProgress> GetDailyQuestsProgress(core::IPlayerPrefsManager& prefs);
void SaveDailyQuestsProgress(const DailyQuestsProgress& progress, core::IPlayerPrefsManager& prefs);
void DeleteQuestConditionParams(core::IPlayerPrefsManager& prefs);

// True also at the first start.
bool IsVersionUpdated(const core::IAppVersionService& appVersion, const core::IPlayerPrefsManager& prefs);
void SaveDailyQuestsAppVersion(const core::IAppVersionService& appVersion, core::IPlayerPrefsManager& prefs);

void ClearAllDailyQuestsData(core::IPlayerPrefsManager& prefs);

}  // namespace quests
