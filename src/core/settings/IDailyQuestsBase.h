#pragma once

#include <vector>

#include "core/settings/DiaryQuestVo.h"

namespace core::settings {

// The tasks that came before the diary: so many a day, in turn. Only scenarios still use them.
class IDailyQuestsBase {
 public:
  virtual ~IDailyQuestsBase() = default;
  virtual int TotalQuestsPerDay() const = 0;
  virtual int TotalQuestsPerDayForVideoAd() const = 0;
  virtual const std::vector<DiaryQuestVo>& Quests() const = 0;  // throws when the numbers do not fit
};

}  // namespace core::settings
