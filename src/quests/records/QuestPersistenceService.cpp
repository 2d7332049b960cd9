/*
 * Stores the state of quests, one record for each id. The setters hand a small change to
 * RecordList, which applies it and saves, while the queries search the loaded list and need no
 * save.
 */
#include "quests/records/QuestPersistenceService.h"

namespace quests {

void QuestPersistenceService::SaveQuest(PersistenceQuest quest) {
  _quests.Add(std::move(quest), "[QuestPersistenceService] SaveQuest -> Quest");
}

void QuestPersistenceService::SetQuestStatus(std::int64_t questId, ecs::EQuestStatus status) {
  _quests.Set(questId, "[QuestPersistenceService] SetQuestStatus -> No quest",
              [&](PersistenceQuest& quest) { quest.Status = status; });
}

// Replaces both numbers in one change, so they reach the file together.
void QuestPersistenceService::SetQuestProgress(std::int64_t questId, ecs::QuestProgress progress) {
  _quests.Set(questId, "[QuestPersistenceService] SetQuestProgress -> No quest",
              [&](PersistenceQuest& quest) {
                quest.CurrentProgress = progress.CurrentValue;
                quest.TotalProgress = progress.TotalValue;
              });
}

// Adds an entry even if the type is there already, so repeated finds stay in the list.
void QuestPersistenceService::AddObtained(std::int64_t questId, ecs::ObjectType type) {
  _quests.Set(questId, "[QuestPersistenceService] AddObtained -> No quest",
              [&](PersistenceQuest& quest) { quest.Obtained.push_back(type); });
}

// Returns copies in the order of the list; changing them doesn't alter what is stored.
std::vector<PersistenceQuest> QuestPersistenceService::GetPersistenceQuestsByMissionId(
    std::int64_t missionId) {
  std::vector<PersistenceQuest> quests;
  for (const PersistenceQuest& quest : _quests.All())
    if (quest.MissionId == missionId) quests.push_back(quest);
  return quests;
}

// Empty for an unknown quest, which keeps it apart from any real status.
std::optional<ecs::EQuestStatus> QuestPersistenceService::GetQuestStatus(std::int64_t questId) {
  const PersistenceQuest* const quest = _quests.Find(questId);
  return quest ? std::optional(quest->Status) : std::nullopt;
}

// An unknown quest counts as having obtained nothing.
bool QuestPersistenceService::HasObtained(std::int64_t questId, ecs::ObjectType type) {
  const PersistenceQuest* const quest = _quests.Find(questId);
  return quest && std::ranges::count(quest->Obtained, type);
}

}  // namespace quests
