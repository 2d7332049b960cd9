#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Ends the game when the player has no life left.
class PlayerDeathSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  PlayerDeathSystem(ecs::GameContext& game, engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> players) override;

 private:
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::world
