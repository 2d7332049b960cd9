#pragma once

#include <optional>

#include "core/settings/MayMiss.h"
#include "ecs/model/ItemVo.h"
#include "ecs/model/MarkerInfo.h"
#include "ecs/model/RewardVo.h"

// A mission as it is written: quests, one after the other, in the oases. Points are relative to the oasis.
// Members that end with Qb, Ca or Psa are named after the classes that do what they say.
namespace core::settings {

struct MissionRecordVo {
  int Index = 0;
  std::string Description;
};
DESCRIBE(MissionRecordVo, Index, Description)

struct MissionTexts {
  std::string Title;
  std::string Description;
  std::vector<MissionRecordVo> AdditionalRecords;  // what the diary learns on the way

  const MissionRecordVo* GetRecordByIndex(int index) const;  // null when there is none
};
DESCRIBE(MissionTexts, Title, Description, AdditionalRecords)

struct ItemForCrate {
  ecs::ObjectType ObjectType{};
  int Amount = 1;
  // The nearest crate gets it. Without a point it is another than the player has just searched.
  std::optional<engine::Vector3> SpawnPoint;
};
DESCRIBE(ItemForCrate, ObjectType, Amount, SpawnPoint)

struct RecordForDiary {
  int RecordIndex = 0;
  bool ShowDiary = true;
};
MAY_MISS(RecordForDiary, ShowDiary)
DESCRIBE(RecordForDiary, RecordIndex, ShowDiary)

// What happens when a quest is done: one of these.
struct CompleteActionVo {
  std::optional<std::int64_t> StartOtherQuestCa;  // the quest's Id
  std::optional<ItemForCrate> AddItemInDropContainerCa;
  std::optional<RecordForDiary> AddRecordToNotesDiaryCa;
};
DESCRIBE(CompleteActionVo, StartOtherQuestCa, AddItemInDropContainerCa, AddRecordToNotesDiaryCa)

// What is put into the crate nearest to the player each time that a quest starts: one of these.
struct PreStartActionVo {
  std::optional<ecs::ItemVo> AddItemInNearestDropContainerPsa;
  bool AddNoteInNearestDropContainerPsa = false;
};
MAY_MISS(PreStartActionVo, AddNoteInNearestDropContainerPsa)
DESCRIBE(PreStartActionVo, AddItemInNearestDropContainerPsa, AddNoteInNearestDropContainerPsa)

struct MissionQuestVo {
  std::string Name;
  std::int64_t Id = 0;  // tells it from the quests of all missions
  std::string LocationName;
  std::string Description;
  ecs::MarkerInfo MarkerInfo;

  // What is to be done: one of these.
  std::optional<ecs::ItemVo> CollectLootQb;
  bool EnterLocationQb = false;
  std::int64_t LetterOfMission = 0;  // that awaits him there, and ends the quest. Who has it need not go
  bool KillAllHostilesInLocationQb = false;
  std::optional<ecs::ObjectType> ObtainItemFromDropContainerQb;
  std::vector<ecs::ObjectType> ObtainMultipleItemsFromDropContainerQb;
  std::optional<engine::Vector3> OpenDropContainerQb;  // the crate nearest to this point

  std::vector<PreStartActionVo> PreStartActions;
  std::vector<CompleteActionVo> CompleteActions;
};
MAY_MISS(MissionQuestVo, EnterLocationQb, LetterOfMission, KillAllHostilesInLocationQb,
         ObtainMultipleItemsFromDropContainerQb, PreStartActions, CompleteActions)
DESCRIBE(MissionQuestVo, Name, Id, LocationName, Description, MarkerInfo, CollectLootQb, EnterLocationQb,
         LetterOfMission, KillAllHostilesInLocationQb, ObtainItemFromDropContainerQb,
         ObtainMultipleItemsFromDropContainerQb, OpenDropContainerQb, PreStartActions, CompleteActions)

struct MissionVo {
  std::string Name;
  std::int64_t Id = 0;
  std::vector<ecs::RewardVo> Rewards;
  std::vector<MissionQuestVo> Quests;  // the first one starts with the mission
  MissionTexts Texts;                  // stand in a file of their own
};
MARKS(MissionVo, {.Of = "Rewards", .MayMiss = true}, {.Of = "Texts", .Hidden = true})
DESCRIBE(MissionVo, Name, Id, Rewards, Quests, Texts)

}  // namespace core::settings
