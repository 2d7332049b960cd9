#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Ends an object. If the player is busy with it, he lets go.
void DestroyObject(ecs::GameEntity& object, ecs::ActionContext& action);

// Objects without health are destroyed.
class DestroyObjectSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  DestroyObjectSystem(ecs::GameContext& game, ecs::ActionContext& action);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> entities) override;

 private:
  ecs::ActionContext& _action;
};

}  // namespace game::items
