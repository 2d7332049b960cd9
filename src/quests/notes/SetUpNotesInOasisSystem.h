#pragma once

#include "ecs/model/ActionContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
class GameEntity;
class MissionContext;
}  // namespace ecs

namespace quests {

class INoteModel;

// Gets an oasis ready for its notes. One whose mission the player has begun never comes back.
class SetUpNotesInOasisSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  SetUpNotesInOasisSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::MissionContext& mission);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasSetUpNotesInOasis() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  void Await(INoteModel& note, const ecs::GameEntity& oasis);

  ecs::GameContext& _game;
  ecs::MissionContext& _mission;
};

}  // namespace quests
