#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
class MatchContext;
class SignalContext;
}  // namespace ecs

namespace game::world {

// The flight ends when the burner has nothing left to burn.
class BalloonOutOfFuelSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  BalloonOutOfFuelSystem(ecs::GameContext& game, ecs::MatchContext& match, ecs::SignalContext& signal);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> balloons) override;

 private:
  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  ecs::SignalContext& _signal;
};

}  // namespace game::world
