#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/mission/ActivateMission.h"
#include "ecs/runtime/RequestSystem.h"
#include "quests/IQuestPersistenceService.h"

namespace quests {

class IQuestBuilder;

// Begins a mission, or goes on with it after a restart where the player left it.
class ActivateMissionSystem : public ecs::RequestSystem<&ecs::MissionEntity::activateMission> {
 public:
  ActivateMissionSystem(ecs::GameContext& game, ecs::MissionContext& mission, ecs::QuestContext& quest,
                        IQuestPersistenceService& records);

 protected:
  void CarryOut(const Request& request) override;

 private:
  // The quest that runs, or the first that is still to be done. Null when all are.
  const IQuestBuilder* FindNext(const std::vector<IQuestBuilder*>& quests);
  bool WaitsForOasis(const IQuestBuilder& quest);
  ecs::EQuestStatus StatusOf(const IQuestBuilder& quest);

  ecs::GameContext& _game;
  ecs::MissionContext& _mission;
  ecs::QuestContext& _quest;
  IQuestPersistenceService& _records;
};

}  // namespace quests
