#pragma once

#include <string>
#include <vector>

#include "core/settings/DiaryQuestVo.h"
#include "ecs/model/EDiaryType.h"

// What the diary remembers. Players have files of this form: names and order stay.
namespace quests {

// A task as the settings had it on its day, without what it counts, which stands beside it as a text.
struct StoredDiaryQuestVo {
  int Index = 0;
  std::string Title;
  std::string Description;
  ecs::RewardVo Reward;
  core::settings::EQuestConditionType CompleteConditionType{};
  int RecordDay = 0;
  bool RequiredFullDiary = false;
};
DESCRIBE(StoredDiaryQuestVo, Index, Title, Description, Reward, CompleteConditionType, RecordDay,
         RequiredFullDiary)

struct PersistenceDiaryQuest {
  StoredDiaryQuestVo DiaryQuestVo;
  std::string CompleteConditionSettingsStr;
  bool Completed = false;
  bool Locked = false;    // kept for old files, in which tasks could be locked
  std::string ParamsStr;  // how far it is; empty at the beginning
};
DESCRIBE(PersistenceDiaryQuest, DiaryQuestVo, CompleteConditionSettingsStr, Completed, Locked, ParamsStr)

struct PersistenceDiaryLevelReward {
  int Level = 0;
  bool RegularRewardCollected = false;
  bool FullRewardCollected = false;
};
DESCRIBE(PersistenceDiaryLevelReward, Level, RegularRewardCollected, FullRewardCollected)

struct DiaryFile {
  ecs::EDiaryType DiaryType{};
  int Points = 0;
  std::vector<PersistenceDiaryQuest> Quests;              // in the order in which they came
  std::vector<PersistenceDiaryLevelReward> LevelRewards;  // that the player has
};
DESCRIBE(DiaryFile, DiaryType, Points, Quests, LevelRewards)

// How far a task is.
struct QuestCount {
  int Value = 0;
  std::vector<int> Counted;  // places and crates that count only once each

  bool operator==(const QuestCount&) const = default;
};

// The texts within the file. Reading throws a JsonError when a text is none of these.
PersistenceDiaryQuest ToStored(const core::settings::DiaryQuestVo& quest);
core::settings::DiaryQuestVo FromStored(const PersistenceDiaryQuest& stored);
std::string ToText(const QuestCount& count, core::settings::EQuestConditionType type);
QuestCount CountOf(const std::string& text, core::settings::EQuestConditionType type);  // 0 of an empty one

// Removes invalid values and returns a description of the first one; empty for a valid file.
std::string Mend(DiaryFile& file);

}  // namespace quests
