/*
 * Sets out the diary's pages and level steps, and what can be asked about them. Days link quests
 * to pages, and levels link points to rewards. A missing answer takes a different form from one
 * method to the next: an empty optional, a null pointer or an exception.
 */
#pragma once

#include <optional>
#include <vector>

#include "core/settings/DiaryLevelRewardVo.h"
#include "core/settings/DiaryQuestVo.h"

namespace core::settings {

// A page of the diary.
struct DiaryRecordVo {
  int Day = 0;  // from 1
  std::string Title;
  std::string Description;
};
DESCRIBE(DiaryRecordVo, Day, Title, Description)

struct DiaryLevelByPointsVo {
  int Level = 0;
  int RequiredPoints = 0;
};
DESCRIBE(DiaryLevelByPointsVo, Level, RequiredPoints)

class IDiaryBase {
 public:
  virtual ~IDiaryBase() = default;
  virtual const std::vector<DiaryLevelByPointsVo>& GetAllLevelsByPoints() const = 0;  // the lowest first
  // Empty for an unknown level, which keeps it apart from a level that needs 0 points.
  virtual std::optional<int> GetPointsByLevel(int level) const = 0;
  virtual const std::vector<DiaryLevelRewardVo>& GetLevelRewards() const = 0;
  virtual const DiaryLevelRewardVo* GetRewardByLevel(int level) const = 0;  // null when there is none
  // Where the day may be missing, ask HasRecordByDay first.
  virtual const DiaryRecordVo& GetRecordByDay(int day) const = 0;           // throws when there is none
  virtual int GetLastRecordDay() const = 0;                                 // 0 without any
  virtual const std::vector<DiaryQuestVo>& GetQuests() const = 0;
  virtual bool HasRecordByDay(int day) const = 0;
  virtual std::vector<const DiaryQuestVo*> GetQuestsByRecordDay(int recordDay) const = 0;
  virtual int GetExtraLevelsForExtendedDiary() const = 0;
  virtual int UnlockNextDayTasksForCoinsPrice() const = 0;
};

}  // namespace core::settings
