#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/StopQuest.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace quests {

// Stops a quest whose oasis has left. It goes on when the oasis comes back.
class StopQuestSystem : public ecs::RequestSystem<&ecs::QuestEntity::stopQuest> {
 public:
  StopQuestSystem(ecs::QuestContext& quest, ecs::ActionContext& action, engine::compose::SignalBus& signals);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::QuestContext& _quest;
  ecs::ActionContext& _action;
  engine::compose::SignalBus& _signals;
};

}  // namespace quests
