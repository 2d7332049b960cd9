/*
 * Keeps the map of the constructions service in step with the Place components. When a Place is
 * added, the entity's cell and uid go to the service, which drops the cell it had before.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Place.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/building/IConstructionsService.h"

namespace game::building {

// Remembers where things stand that were built, moved or loaded.
class AddBuildingSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  AddBuildingSystem(ecs::GameContext& game, IConstructionsService& constructionsService)
      : ReactiveSystem(game, {ecs::GameMatcher::Place().Added()}),
        _constructionsService(constructionsService) {}

 protected:
  // The entity may have lost its Place or been destroyed since the change was noted, and React
  // reads place() without asking.
  bool Filter(ecs::GameEntity& entity) override { return entity.hasPlace() && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> objects) override {
    for (ecs::GameEntity& object : objects)
      _constructionsService.Add(object.place().Value, object.uid().Value);
  }

 private:
  IConstructionsService& _constructionsService;
};

}  // namespace game::building
