#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
}

namespace game::interaction {

// The base of those who carry out what a press of the interact button does to one kind of thing. While the
// player builds, they rest.
class InteractedSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 protected:
  explicit InteractedSystem(ecs::GameContext& game);

  virtual bool Concerns(const ecs::GameEntity& thing) const = 0;

  ecs::GameContext& _game;

 private:
  bool Filter(ecs::GameEntity& thing) final;
};

}  // namespace game::interaction
