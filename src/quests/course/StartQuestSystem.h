#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/StartQuest.h"
#include "ecs/runtime/RequestSystem.h"

namespace quests {

// Starts a quest, also one that was stopped or runs already.
class StartQuestSystem : public ecs::RequestSystem<&ecs::QuestEntity::startQuest> {
 public:
  StartQuestSystem(ecs::QuestContext& quest, ecs::ActionContext& action);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::QuestContext& _quest;
  ecs::ActionContext& _action;
};

}  // namespace quests
