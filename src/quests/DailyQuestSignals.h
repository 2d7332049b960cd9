#pragma once

#include <functional>

#include "quests/IQuestCondition.h"

// Daily quests are an earlier kind of the diary's tasks. Only developers' scenes have them.
namespace quests {

ENUM(EDailyQuestType, VideoAd = 0, Regular = 1)
ENUM(EDailyQuestClaimType, None = 0, Simple = 1, X2 = 2)

}  // namespace quests

namespace signals {

struct SignalClaimQuest {
  int QuestIndex = 0;
  quests::EDailyQuestType Type{};
  core::settings::EQuestConditionType ConditionType{};
  quests::EDailyQuestClaimType ClaimType{};
  int Coins = 0;
};
DESCRIBE(SignalClaimQuest, QuestIndex, Type, ConditionType, ClaimType, Coins)

struct SignalCompleteQuest {
  int QuestIndex = 0;
  quests::EDailyQuestType Type{};
  core::settings::EQuestConditionType ConditionType{};
  quests::EDailyQuestCompleteType CompleteType{};
};
DESCRIBE(SignalCompleteQuest, QuestIndex, Type, ConditionType, CompleteType)

struct SignalQuestProgressUpdated {
  int QuestIndex = 0;
  int Progress = 0;
  int TargetValue = 0;
};
DESCRIBE(SignalQuestProgressUpdated, QuestIndex, Progress, TargetValue)

// To be shown as soon as the condition holds.
struct SignalShowQuestsCongratulation {
  int Quantity = 0;
  std::function<bool()> Condition;
};

}  // namespace signals
