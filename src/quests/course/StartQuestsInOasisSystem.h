/*
 * Declares the system that goes from the uid of an oasis to its name and from there to start
 * requests for the quests located there.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/StartQuestsInOasis.h"
#include "ecs/runtime/RequestSystem.h"

namespace quests {

// Starts the quests of an oasis that has come back.
class StartQuestsInOasisSystem : public ecs::RequestSystem<&ecs::QuestEntity::startQuestsInOasis> {
 public:
  StartQuestsInOasisSystem(ecs::QuestContext& quest, ecs::GameContext& game);

 private:
  void CarryOut(const Request& request) override;
  void StartQuests(const std::string& locationName);
  static bool WaitsForOasis(const ecs::QuestEntity& quest);

  ecs::QuestContext& _quest;
  ecs::GameContext& _game;
  // Leaves out destroyed quests, so those of a mission that is over are not started again.
  ecs::EntitySet<ecs::QuestEntity> _quests;
};

}  // namespace quests
