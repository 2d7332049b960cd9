/*
 * Holds the actions that a quest can run on completion, each given all it needs when it is built,
 * so that Execute takes no arguments. Entries of the settings are kept by reference and must
 * outlive the action, while ids and names are copies.
 */
#pragma once

#include "core/settings/MissionVo.h"
#include "quests/ICompleteAction.h"
#include "quests/builders/QuestWorld.h"

namespace quests {

// Starts another quest.
class StartOtherQuestCa : public ICompleteAction {
 public:
  // Only the id is kept, so the other quest need not have an entity yet when this is built.
  StartOtherQuestCa(std::int64_t questId, const QuestWorld& world) : _questId(questId), _world(world) {}
  void Execute() override;

 private:
  const std::int64_t _questId;
  const QuestWorld _world;
};

// Puts a present into a crate of the quest's oasis.
class AddItemInDropContainerCa : public ICompleteAction {
 public:
  AddItemInDropContainerCa(const core::settings::ItemForCrate& item, std::string locationName,
                           const QuestWorld& world)
      : _item(item), _locationName(std::move(locationName)), _world(world) {}
  void Execute() override;

 private:
  // Not a copy: never pass a temporary here.
  const core::settings::ItemForCrate& _item;
  const std::string _locationName;
  const QuestWorld _world;
};

// Adds a page of the mission's story to the diary.
class AddRecordToNotesDiaryCa : public ICompleteAction {
 public:
  AddRecordToNotesDiaryCa(const core::settings::RecordForDiary& record, std::int64_t missionId,
                          const QuestWorld& world)
      : _record(record), _missionId(missionId), _world(world) {}
  void Execute() override;

 private:
  const core::settings::RecordForDiary& _record;
  // The request for a page takes the mission beside the index, and the record is not asked for it.
  const std::int64_t _missionId;
  const QuestWorld _world;
};

}  // namespace quests
