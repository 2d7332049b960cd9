#pragma once

#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/mission/ActivateMission.h"
#include "ecs/runtime/RequestSystem.h"
#include "quests/IQuestPersistenceService.h"

namespace quests {

class IQuestBuilder;

// A mission begins, or goes on after a restart where the player was.
class ActivateMissionSystem : public ecs::RequestSystem<&ecs::MissionEntity::activateMission> {
 public:
  ActivateMissionSystem(ecs::MissionContext& mission, ecs::QuestContext& quest,
                        IQuestPersistenceService& records);

 protected:
  void CarryOut(const Request& request) override;

 private:
  // The quest that runs, or the first that is still to be done. Null when all are.
  const IQuestBuilder* FindNext(const std::vector<IQuestBuilder*>& quests);
  ecs::EQuestStatus StatusOf(const IQuestBuilder& quest);

  ecs::MissionContext& _mission;
  ecs::QuestContext& _quest;
  IQuestPersistenceService& _records;
};

}  // namespace quests
