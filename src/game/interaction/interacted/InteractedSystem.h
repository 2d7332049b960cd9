#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
}

namespace game::interaction {

// Base of the systems that act on one kind of thing after a press of the interact button. They do nothing in
// building mode.
class InteractedSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 protected:
  explicit InteractedSystem(ecs::GameContext& game);

  virtual bool Concerns(const ecs::GameEntity& thing) const = 0;

  ecs::GameContext& _game;

 private:
  bool Filter(ecs::GameEntity& thing) final;
};

}  // namespace game::interaction
