#pragma once

#include "ecs/model/GameEntity.h"
#include "ecs/model/InputEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
class InputContext;
class SignalContext;
}  // namespace ecs

namespace game::input {

// Opens what the player can make with his bare hands, whatever he looks at.
class OpenCraftSystem : public engine::entities::ReactiveSystem<ecs::InputEntity> {
 public:
  OpenCraftSystem(ecs::InputContext& input, ecs::GameContext& game, ecs::SignalContext& signal);

 protected:
  bool Filter(ecs::InputEntity& entity) override { return entity.isOpenCraft(); }
  void React(engine::entities::EntitySpan<ecs::InputEntity> presses) override;

 private:
  ecs::InputContext& _input;
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  engine::entities::EntitySet<ecs::GameEntity> _stations;
};

}  // namespace game::input
