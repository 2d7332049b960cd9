#pragma once

#include "ecs/model/InputEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Starts a jump when the player stands on something.
class PlayerJumpSystem : public engine::entities::ReactiveSystem<ecs::InputEntity> {
 public:
  PlayerJumpSystem(ecs::InputContext& input, ecs::GameContext& game);

 protected:
  bool Filter(ecs::InputEntity& entity) override { return entity.isJump(); }
  void React(engine::entities::EntitySpan<ecs::InputEntity> entities) override;

 private:
  ecs::InputContext& _input;
  ecs::GameContext& _game;
};

}  // namespace game::input
