/*
 * Holds the daily quests and checks that their numbers fit together, but only when the list itself
 * is asked for.
 */
#pragma once

#include "core/settings/IDailyQuestsBase.h"
#include "engine/base/Errors.h"

namespace core::settings {

struct DailyQuests {
  int TotalQuestsPerDay = 0;
  int TotalQuestsPerDayForVideoAd = 0;
  std::vector<DiaryQuestVo> Quests;
};
DESCRIBE(DailyQuests, TotalQuestsPerDay, TotalQuestsPerDayForVideoAd, Quests)

class DailyQuestsBase : public IDailyQuestsBase {
 public:
  DailyQuests Data;

  int TotalQuestsPerDay() const override { return Data.TotalQuestsPerDay; }
  int TotalQuestsPerDayForVideoAd() const override { return Data.TotalQuestsPerDayForVideoAd; }
  const std::vector<DiaryQuestVo>& Quests() const override {
    // Equal numbers pass both tests. With 5 quests a day, 2 of them for video ads, a list of 5 is
    // enough, while a list of 4 throws below.
    if (Data.TotalQuestsPerDay < Data.TotalQuestsPerDayForVideoAd)
      throw engine::ArgumentError("TotalQuestsPerDay should be greater then TotalQuestsPerDayForVideoAd");
    if (static_cast<int>(Data.Quests.size()) < Data.TotalQuestsPerDay)
      throw engine::ArgumentError("TotalQuestsPerDay should be less then all quest count");
    return Data.Quests;
  }
};

}  // namespace core::settings
