#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/StartQuest.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace quests {

// Starts a quest, also one that was stopped or runs already.
class StartQuestSystem : public ecs::RequestSystem<&ecs::QuestEntity::startQuest> {
 public:
  StartQuestSystem(ecs::QuestContext& quest, ecs::GameContext& game, ecs::ActionContext& action,
                   engine::compose::SignalBus& signals);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::QuestEntity& ToShow(ecs::QuestEntity& started) const;
  bool IsOasisThere(const ecs::QuestEntity& quest) const;

  ecs::QuestContext& _quest;
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  engine::compose::SignalBus& _signals;
};

}  // namespace quests
