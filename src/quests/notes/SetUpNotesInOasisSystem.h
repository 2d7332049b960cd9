#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/action/SetUpNotesInOasis.h"
#include "ecs/runtime/RequestSystem.h"

namespace ecs {
class GameContext;
class GameEntity;
class MissionContext;
}  // namespace ecs

namespace game {
class INoteModel;
}

namespace quests {

// Prepares the places for notes in an oasis, except notes whose mission the player has begun.
class SetUpNotesInOasisSystem : public ecs::RequestSystem<&ecs::ActionEntity::setUpNotesInOasis> {
 public:
  SetUpNotesInOasisSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::MissionContext& mission);

 private:
  void CarryOut(const Request& request) override;
  void Await(game::INoteModel& note, const ecs::GameEntity& oasis);

  ecs::GameContext& _game;
  ecs::MissionContext& _mission;
};

}  // namespace quests
