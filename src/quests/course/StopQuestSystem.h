#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/StopQuest.h"
#include "ecs/runtime/RequestSystem.h"

namespace quests {

// Stops a quest whose oasis has left. It goes on when the oasis comes back, and stays on the screen until
// then.
class StopQuestSystem : public ecs::RequestSystem<&ecs::QuestEntity::stopQuest> {
 public:
  StopQuestSystem(ecs::QuestContext& quest, ecs::ActionContext& action);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::QuestContext& _quest;
  ecs::ActionContext& _action;
};

}  // namespace quests
