/*
 * Turns the player's movement into Move actions whose strength grows with the square of his speed.
 * It only creates the action entity and leaves the noise entities alone.
 */
#pragma once

#include "core/services/IntervalExecuteSystem.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Velocity.h"

namespace game::world {

// Makes the noise of the player's steps once a second, louder when he is faster.
class PlayerMoveIntervalSystem : public core::IntervalExecuteSystem {
 public:
  PlayerMoveIntervalSystem(ecs::GameContext& game, ecs::ActionContext& action,
                           core::ITimeProvider& timeProvider)
      : IntervalExecuteSystem(timeProvider, 1), _game(game), _action(action), _timeProvider(timeProvider) {}

 private:
  void UpdateInterval() override {
    const ecs::GameEntity* player = _game.playerEntity();
    if (!player) return;
    // The distance covered in one fixed step at full speed. Velocity is measured against it: with
    // a speed of 5 and a step of 0.02 it is 0.1, so a velocity of 0.05 is half of that and makes a
    // noise of 0.25.
    const float fullStep = player->speed().Value * _timeProvider.FixedDeltaTime();
    // Keeps the division below from having a zero divisor.
    if (fullStep <= 0) return;
    const float noise = (player->velocity().Value / fullStep).LengthSquared();
    if (noise > 0) _action.CreateEntity().AddPlayerAction(ecs::EPlayerAction::Move, noise);
  }

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  core::ITimeProvider& _timeProvider;
};

}  // namespace game::world
