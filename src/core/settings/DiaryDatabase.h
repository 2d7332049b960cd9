/*
 * Joins the diary's raw data with the look-ups over it. DiarySettings is what gets read from the
 * file, and DiaryDatabase keeps one in Data, which Read fills and Validate checks. Getters that
 * return a reference or a pointer lead into Data, so their results must not be kept across another
 * Read.
 */
#pragma once

#include "core/settings/IDiaryBase.h"
#include "engine/describe/Content.h"

namespace core::settings {

struct DiarySettings {
  std::vector<DiaryRecordVo> DiaryRecords;
  std::vector<DiaryQuestVo> DiaryQuests;
  std::vector<DiaryLevelByPointsVo> DiaryLevelByPoints;
  std::vector<DiaryLevelRewardVo> DiaryLevelRewards;
  int UnlockNextDayTasksForCoinsPrice = 0;
  int ExtraLevelsForExtendedDiary = 0;
};
DESCRIBE(DiarySettings, DiaryRecords, DiaryQuests, DiaryLevelByPoints, DiaryLevelRewards,
         UnlockNextDayTasksForCoinsPrice, ExtraLevelsForExtendedDiary)

// The days of the diary, what each asks for, and what the points are worth.
class DiaryDatabase : public IDiaryBase {
 public:
  DiarySettings Data;

  // Replaces all of Data, and adds a fault for each quest whose condition the diary cannot count.
  void Read(engine::describe::ContentFile& file);
  void Validate() const;  // throws an ArgumentError when two pages have one day, or a quest has none

  const std::vector<DiaryLevelByPointsVo>& GetAllLevelsByPoints() const override {
    return Data.DiaryLevelByPoints;
  }
  // Empty when no entry has exactly this level; a lower level does not stand in for it.
  std::optional<int> GetPointsByLevel(int level) const override;
  const std::vector<DiaryLevelRewardVo>& GetLevelRewards() const override { return Data.DiaryLevelRewards; }
  const DiaryLevelRewardVo* GetRewardByLevel(int level) const override;
  const DiaryRecordVo& GetRecordByDay(int day) const override;
  int GetLastRecordDay() const override;
  const std::vector<DiaryQuestVo>& GetQuests() const override { return Data.DiaryQuests; }
  bool HasRecordByDay(int day) const override;
  // Keeps the order of the file, and is empty for a day without quests.
  std::vector<const DiaryQuestVo*> GetQuestsByRecordDay(int recordDay) const override;
  int GetExtraLevelsForExtendedDiary() const override { return Data.ExtraLevelsForExtendedDiary; }
  int UnlockNextDayTasksForCoinsPrice() const override { return Data.UnlockNextDayTasksForCoinsPrice; }
};

}  // namespace core::settings
