#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/StartQuestsInOasis.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace quests {

// Starts the quests of an oasis that has come back, and shows the player the one that runs already.
class StartQuestsInOasisSystem : public ecs::RequestSystem<&ecs::QuestEntity::startQuestsInOasis> {
 public:
  StartQuestsInOasisSystem(ecs::QuestContext& quest, ecs::GameContext& game,
                           engine::compose::SignalBus& signals);

 private:
  void CarryOut(const Request& request) override;
  void StartQuests(const std::string& locationName);
  static bool WaitsForOasis(const ecs::QuestEntity& quest);

  ecs::QuestContext& _quest;
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
  ecs::EntitySet<ecs::QuestEntity> _quests;
};

}  // namespace quests
