/*
 * Binds the quest interface to a list of records kept in one file, with lookups by quest, by
 * mission and by obtained type.
 */
#pragma once

#include "quests/IQuestPersistenceService.h"
#include "quests/records/RecordList.h"

namespace quests {

// Root of the stored data, from which RecordList takes its list.
struct QuestFile {
  std::vector<PersistenceQuest> Quests;
};
DESCRIBE(QuestFile, Quests)

class QuestPersistenceService : public IQuestPersistenceService {
 public:
  explicit QuestPersistenceService(core::IDao<QuestFile>& dao) : _quests(dao) {}

  void SaveQuest(PersistenceQuest quest) override;
  void SetQuestStatus(std::int64_t questId, ecs::EQuestStatus status) override;
  void SetQuestProgress(std::int64_t questId, ecs::QuestProgress progress) override;
  void AddObtained(std::int64_t questId, ecs::ObjectType type) override;
  // Null for an unknown id. The pointer leads into the list, and saving another new quest may move
  // the records.
  const PersistenceQuest* GetPersistenceQuest(std::int64_t questId) override { return _quests.Find(questId); }
  std::vector<PersistenceQuest> GetPersistenceQuestsByMissionId(std::int64_t missionId) override;
  std::optional<ecs::EQuestStatus> GetQuestStatus(std::int64_t questId) override;
  bool HasObtained(std::int64_t questId, ecs::ObjectType type) override;

 private:
  RecordList<QuestFile, &QuestFile::Quests> _quests;
};

}  // namespace quests
