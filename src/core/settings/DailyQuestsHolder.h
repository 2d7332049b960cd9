#pragma once

#include <memory>

#include "core/settings/IDailyQuestsBase.h"

namespace core::settings {

// Daily quests that are set by the program, and never checked.
class SimpleDailyQuestsBase : public IDailyQuestsBase {
 public:
  SimpleDailyQuestsBase(int totalQuestsPerDay, int totalQuestsPerDayForVideoAd,
                        std::vector<DiaryQuestVo> quests)
      : _totalQuestsPerDay(totalQuestsPerDay),
        _totalQuestsPerDayForVideoAd(totalQuestsPerDayForVideoAd),
        _quests(std::move(quests)) {}

  int TotalQuestsPerDay() const override { return _totalQuestsPerDay; }
  int TotalQuestsPerDayForVideoAd() const override { return _totalQuestsPerDayForVideoAd; }
  const std::vector<DiaryQuestVo>& Quests() const override { return _quests; }

 private:
  const int _totalQuestsPerDay;
  const int _totalQuestsPerDayForVideoAd;
  const std::vector<DiaryQuestVo> _quests;
};

// The daily quests that count at the moment: a lesson can put its own in their place for a while.
class DailyQuestsHolder {
 public:
  explicit DailyQuestsHolder(const IDailyQuestsBase& initial) : _initial(initial) {}

  const IDailyQuestsBase& Value() const { return _current ? *_current : _initial; }
  void SetDailyQuestsBase(std::unique_ptr<const IDailyQuestsBase> quests) { _current = std::move(quests); }
  void ResetToInitialDailyQuests() { _current.reset(); }

 private:
  const IDailyQuestsBase& _initial;
  std::unique_ptr<const IDailyQuestsBase> _current;
};

}  // namespace core::settings
