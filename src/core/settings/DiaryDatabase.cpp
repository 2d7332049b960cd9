/*
 * Loads the diary, checks it and answers look-ups by day and by level. Read comes first, as it
 * replaces Data as a whole; Validate then checks what is stored there. The look-ups scan the lists
 * from the front at each call, so the first record with a key wins.
 */
#include "core/settings/DiaryDatabase.h"

#include "core/settings/FindFirst.h"

namespace core::settings {

void DiaryDatabase::Read(engine::describe::ContentFile& file) {
  Data = file.Read<DiarySettings>();
  // This rests on the order of the enum: InventoryExpand (8) passes, while Tutorial (9) and all
  // after it get a fault. The quest itself stays in Data.
  for (const DiaryQuestVo& quest : Data.DiaryQuests)
    if (quest.CompleteConditionType >= EQuestConditionType::Tutorial)
      file.AddFault("DiaryQuests." + std::to_string(quest.Index) + ".CompleteConditionType",
                    "the diary cannot count " + std::string(engine::NameOf(quest.CompleteConditionType)));
}

void DiaryDatabase::Validate() const {
  // The look-up returns the first record of a day, so a later one with the same day meets an
  // address that is not its own: with days 1, 2, 2 the third record throws.
  for (const DiaryRecordVo& record : Data.DiaryRecords)
    if (&GetRecordByDay(record.Day) != &record)
      throw engine::ArgumentError(engine::Format("Record with day {0} already exists", record.Day));
  for (const DiaryQuestVo& quest : Data.DiaryQuests)
    if (!HasRecordByDay(quest.RecordDay))
      throw engine::ArgumentError(
          engine::Format("Record for day + {0} does not exist. Quest: {1}", quest.RecordDay, quest.Title));
}

std::optional<int> DiaryDatabase::GetPointsByLevel(int level) const {
  const auto* found = FindFirst(Data.DiaryLevelByPoints, &DiaryLevelByPointsVo::Level, level);
  return found ? std::optional(found->RequiredPoints) : std::nullopt;
}

const DiaryLevelRewardVo* DiaryDatabase::GetRewardByLevel(int level) const {
  return FindFirst(Data.DiaryLevelRewards, &DiaryLevelRewardVo::DiaryLevel, level);
}

const DiaryRecordVo& DiaryDatabase::GetRecordByDay(int day) const {
  return GetFirst(Data.DiaryRecords, &DiaryRecordVo::Day, day, "[DiaryDatabase] No record for day: {0}");
}

int DiaryDatabase::GetLastRecordDay() const {
  // The records need no order: days 3, 1, 2 give 3.
  int last = 0;
  for (const DiaryRecordVo& record : Data.DiaryRecords) last = std::max(last, record.Day);
  return last;
}

bool DiaryDatabase::HasRecordByDay(int day) const {
  return FindFirst(Data.DiaryRecords, &DiaryRecordVo::Day, day);
}

std::vector<const DiaryQuestVo*> DiaryDatabase::GetQuestsByRecordDay(int recordDay) const {
  std::vector<const DiaryQuestVo*> quests;
  for (const DiaryQuestVo& quest : Data.DiaryQuests)
    if (quest.RecordDay == recordDay) quests.push_back(&quest);
  return quests;
}

}  // namespace core::settings
