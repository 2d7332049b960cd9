#pragma once

#include <string>

#include "core/settings/MayMiss.h"
#include "ecs/model/RewardVo.h"

namespace core::settings {

// What a quest counts. Tutorial is for the lesson about daily quests; the diary uses only those before it.
ENUM(EQuestConditionType, CollectItems = 1, CraftObject, EnterLocations, FlyDistance, OpenDropContainer,
     PlaceObject, FindSpecificLocation, InventoryExpand, Tutorial, KillAllHostilesInOasis,
     CollectObjectFromDropContainer = 11)

// What exactly it counts, and how many. Each type has members of its own; the others stay empty.
struct ConditionSettings {
  ecs::ObjectType ExpectedObjectType{};  // CollectItems, CraftObject, PlaceObject
  int ExpectedTotalAmount = 0;           // CollectItems, CraftObject, Tutorial
  int ExpectedPlaceCount = 0;            // PlaceObject
  int ExpectedOpenTimes = 0;             // OpenDropContainer
  int ExpectedOpenSlotAmount = 0;        // InventoryExpand
  std::string LocationName;              // FindSpecificLocation
  int TotalTimes = 0;                    // FindSpecificLocation, EnterLocations

  bool operator==(const ConditionSettings&) const = default;
};
MARKS(ConditionSettings, {.MayMiss = true}, {.Of = "ExpectedObjectType", .ByName = true})
DESCRIBE(ConditionSettings, ExpectedObjectType, ExpectedTotalAmount, ExpectedPlaceCount, ExpectedOpenTimes,
         ExpectedOpenSlotAmount, LocationName, TotalTimes)

struct DiaryQuestVo {
  int Index = 0;  // tells it from all others
  std::string Title;
  std::string Description;
  ecs::RewardVo Reward;
  EQuestConditionType CompleteConditionType = EQuestConditionType::CollectItems;
  ConditionSettings CompleteConditionSettings;
  int RecordDay = 0;  // the day that brings it
  bool RequiredFullDiary = false;

  int Target() const;  // 0 when its type finds nothing to count

  bool operator==(const DiaryQuestVo&) const = default;
};
MAY_MISS(DiaryQuestVo, Title, Description, RecordDay, RequiredFullDiary)
DESCRIBE(DiaryQuestVo, Index, Title, Description, Reward, CompleteConditionType, CompleteConditionSettings,
         RecordDay, RequiredFullDiary)

}  // namespace core::settings
