/*
 * Handles the completeQuest requests of the quest context and passes the news on to missions,
 * actions and signals. It keeps no state of its own between requests: whether a mission is
 * finished is read from the status of its quests each time.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/CompleteQuest.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace quests {

// Completes a quest, and its mission after the last quest.
class CompleteQuestSystem : public ecs::RequestSystem<&ecs::QuestEntity::completeQuest> {
 public:
  CompleteQuestSystem(ecs::QuestContext& quest, ecs::MissionContext& mission, ecs::ActionContext& action,
                      engine::compose::SignalBus& signals);

 protected:
  void CarryOut(const Request& request) override;

 private:
  bool IsAllCompleted(ecs::Uid missionUid) const;

  ecs::QuestContext& _quest;
  ecs::MissionContext& _mission;
  ecs::ActionContext& _action;
  engine::compose::SignalBus& _signals;
};

}  // namespace quests
