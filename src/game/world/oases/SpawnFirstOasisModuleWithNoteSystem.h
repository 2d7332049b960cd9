#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/IOasisSpawnService.h"

namespace game::world {

// The first oasis that a new player flies to has something more in it: the place of his first note.
class SpawnFirstOasisModuleWithNoteSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  SpawnFirstOasisModuleWithNoteSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                      IOasisSpawnService& oases);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.isSpawnFirstOasisModuleWithNote() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  const ecs::GameEntity* FindTarget() const;

  ecs::EntitySet<ecs::GameEntity> _rootOases;
  IOasisSpawnService& _oases;
};

}  // namespace game::world
