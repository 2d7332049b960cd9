#pragma once

#include "quests/diary/DiaryFile.h"

namespace quests {

// Remembers how far the player is with his tasks. A task that is not known has not begun.
class IConditionParamsPersistence {
 public:
  virtual ~IConditionParamsPersistence() = default;
  virtual QuestCount LoadCount(int questIndex, core::settings::EQuestConditionType type) = 0;
  virtual void SaveCount(int questIndex, core::settings::EQuestConditionType type,
                         const QuestCount& count) = 0;
};

}  // namespace quests
