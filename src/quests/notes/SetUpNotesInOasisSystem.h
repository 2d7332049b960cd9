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

// Gets an oasis ready for its notes. One whose mission the player has begun never comes back.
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
