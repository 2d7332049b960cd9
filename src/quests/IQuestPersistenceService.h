#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "ecs/model/EQuestStatus.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/QuestProgress.h"

namespace quests {

// A quest of a mission that the player has begun, as it is kept.
struct PersistenceQuest {
  std::int64_t Id = 0;
  std::int64_t MissionId = 0;
  std::string Description;
  ecs::EQuestStatus Status{};
  int CurrentProgress = 0;
  int TotalProgress = 0;
  std::vector<ecs::ObjectType> Obtained;  // of several things that it asks for

  ecs::QuestProgress Progress() const { return {CurrentProgress, TotalProgress}; }
};
DESCRIBE(PersistenceQuest, Id, MissionId, Description, Status, CurrentProgress, TotalProgress, Obtained)

// Remembers the quests for good, as IMissionPersistenceService does with the missions.
class IQuestPersistenceService {
 public:
  virtual ~IQuestPersistenceService() = default;

  virtual void SaveQuest(PersistenceQuest quest) = 0;
  virtual void SetQuestStatus(std::int64_t questId, ecs::EQuestStatus status) = 0;
  virtual void SetQuestProgress(std::int64_t questId, ecs::QuestProgress progress) = 0;
  virtual void AddObtained(std::int64_t questId, ecs::ObjectType type) = 0;

  virtual const PersistenceQuest* GetPersistenceQuest(std::int64_t questId) = 0;  // null when there is none
  virtual std::vector<PersistenceQuest> GetPersistenceQuestsByMissionId(std::int64_t missionId) = 0;
  virtual std::optional<ecs::EQuestStatus> GetQuestStatus(std::int64_t questId) = 0;
  virtual bool HasObtained(std::int64_t questId, ecs::ObjectType type) = 0;
};

}  // namespace quests
