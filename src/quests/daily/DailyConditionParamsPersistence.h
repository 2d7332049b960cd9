#pragma once

#include "core/storage/StoredJson.h"
#include "quests/daily/DailyQuestUtils.h"
#include "quests/diary/IConditionParamsPersistence.h"

namespace quests {

// Remembers how far the current daily quest is. There is only one at a time, so its index does not matter.
class DailyConditionParamsPersistence : public IConditionParamsPersistence {
 public:
  explicit DailyConditionParamsPersistence(core::IPlayerPrefsManager& prefs) : _prefs(prefs) {}

  QuestCount LoadCount(int, core::settings::EQuestConditionType type) override {
    try {
      return CountOf(_prefs.GetValue<std::string>(QuestConditionParamsKey, {}), type);
    } catch (const engine::describe::JsonError& error) {
      core::SetAside(_prefs, QuestConditionParamsKey, error.what());
      return {};
    }
  }
  void SaveCount(int, core::settings::EQuestConditionType type, const QuestCount& count) override {
    _prefs.SetValue(QuestConditionParamsKey, ToText(count, type));
    _prefs.Save();
  }

 private:
  core::IPlayerPrefsManager& _prefs;
};

}  // namespace quests
