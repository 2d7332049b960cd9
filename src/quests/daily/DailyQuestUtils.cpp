#include "quests/daily/DailyQuestUtils.h"

#include "core/storage/StoredJson.h"

namespace quests {

using core::IAppVersionService;
using core::IPlayerPrefsManager;

std::optional<DailyQuestsProgress> GetDailyQuestsProgress(IPlayerPrefsManager& prefs) {
  return core::LoadJson<DailyQuestsProgress>(prefs, DailyQuestsProgressKey);
}

void SaveDailyQuestsProgress(const DailyQuestsProgress& progress, IPlayerPrefsManager& prefs) {
  prefs.SetValue(DailyQuestsProgressKey, engine::describe::ToJson(progress));
  prefs.Save();
}

void DeleteQuestConditionParams(IPlayerPrefsManager& prefs) {
  prefs.DeleteKey(QuestConditionParamsKey);
  prefs.Save();
}

bool IsVersionUpdated(const IAppVersionService& appVersion, const IPlayerPrefsManager& prefs) {
  return prefs.GetValue<std::string>(DailyQuestAppVersionKey, {}) != appVersion.GetVersion().ToString();
}

void SaveDailyQuestsAppVersion(const IAppVersionService& appVersion, IPlayerPrefsManager& prefs) {
  prefs.SetValue(DailyQuestAppVersionKey, appVersion.GetVersion().ToString());
  prefs.Save();
}

void ClearAllDailyQuestsData(IPlayerPrefsManager& prefs) {
  for (const std::string_view key :
       {DailyQuestsProgressKey, QuestConditionParamsKey, DailyQuestAppVersionKey})
    prefs.DeleteKey(key);
  prefs.Save();
}

}  // namespace quests
