/*
 * Messages about the diary that travel over the signal bus, from tasks and unlocked days to
 * rewards and the pages on view. They carry plain values and no references to the diary, so a
 * listener can use them without asking it. Each struct is followed by a DESCRIBE that names its
 * fields, and the two have to be changed together.
 */
#pragma once

#include "core/settings/DiaryQuestVo.h"
#include "ecs/model/EDiaryType.h"

// What the player has achieved in his diary, and what he looks at there.
namespace signals {

// Opens the diary at the page of the notes.
struct SignalOpenDiaryNotes {};
DESCRIBE(SignalOpenDiaryNotes)

struct SignalDiaryQuestUpdated {
  int QuestIndex = 0;
  core::settings::EQuestConditionType ConditionType{};
  int RecordDay = 0;
  float Progress = 0;  // below 1
};
DESCRIBE(SignalDiaryQuestUpdated, QuestIndex, ConditionType, RecordDay, Progress)

struct SignalDiaryQuestCompleted {
  int QuestIndex = 0;
  core::settings::EQuestConditionType ConditionType{};
  int RecordDay = 0;
  int RewardPoints = 0;
};
DESCRIBE(SignalDiaryQuestCompleted, QuestIndex, ConditionType, RecordDay, RewardPoints)

ENUM(EUnlockRecordType, ByTimer = 0, ByCoins = 1)

struct SignalDiaryNextDayRecordUnlocked {
  int RecordDay = 0;
  // Starts as ByTimer, whose value is 0, so a sender has to set it when coins were used.
  EUnlockRecordType UnlockRecordType{};
  ecs::EDiaryType DiaryType{};
};
DESCRIBE(SignalDiaryNextDayRecordUnlocked, RecordDay, UnlockRecordType, DiaryType)

struct SignalDiaryRewardCollected {
  int DiaryLevel = 0;
  // The two flags are independent and start as false, so a sender has to set each one that
  // applies.
  bool RegularCollected = false;
  bool FullCollected = false;
  ecs::EDiaryType DiaryType{};
};
DESCRIBE(SignalDiaryRewardCollected, DiaryLevel, RegularCollected, FullCollected, DiaryType)

struct SignalDiaryQuestsDisplayed {
  int RecordDay = 0;
  int CompletedQuests = 0;
  ecs::EDiaryType DiaryType{};
};
DESCRIBE(SignalDiaryQuestsDisplayed, RecordDay, CompletedQuests, DiaryType)

struct SignalDiaryQuestsRecordNext {
  int RecordDay = 0;
  ecs::EDiaryType DiaryType{};
};
DESCRIBE(SignalDiaryQuestsRecordNext, RecordDay, DiaryType)

struct SignalDiaryQuestsRecordPrevious {
  int RecordDay = 0;
  ecs::EDiaryType DiaryType{};
};
DESCRIBE(SignalDiaryQuestsRecordPrevious, RecordDay, DiaryType)

struct SignalDiaryLevelAndRewardsDisplayed {
  int DiaryLevel = 0;
  int DiaryPoints = 0;
  float DiaryLevelProgress = 0;
  ecs::EDiaryType DiaryType{};
  int TotalCollectedRewards = 0;
};
DESCRIBE(SignalDiaryLevelAndRewardsDisplayed, DiaryLevel, DiaryPoints, DiaryLevelProgress, DiaryType,
         TotalCollectedRewards)

struct SignalDiaryCollectRewardPopupDisplayed {
  int CollectedRewardLevel = 0;
  ecs::EDiaryType DiaryType{};
};
DESCRIBE(SignalDiaryCollectRewardPopupDisplayed, CollectedRewardLevel, DiaryType)

// For a diary that the player improves. This game's has its highest type from the start.
struct SignalDiaryTypeUpgraded {
  ecs::EDiaryType DiaryType{};
};
DESCRIBE(SignalDiaryTypeUpgraded, DiaryType)

}  // namespace signals
