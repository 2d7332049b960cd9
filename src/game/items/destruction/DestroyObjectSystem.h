#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Destroys an object and ends the interaction with it.
void DestroyObject(ecs::GameEntity& object, ecs::ActionContext& action);

// Destroys objects whose health has run out.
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
