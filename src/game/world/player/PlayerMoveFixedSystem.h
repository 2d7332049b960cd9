#pragma once

#include "core/services/ITimeProvider.h"
#include "core/settings/IPlayerParameters.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/physics/IPhysics.h"

namespace ecs {
class GameContext;
class GameEntity;
class InputContext;
}  // namespace ecs

namespace game::world {

// Walks, jumps and falls the player, one physics step after the other. The view moves his body by what comes
// out, as far as the world allows, and tells what it ran into.
class PlayerMoveFixedSystem : public ecs::IFixedSystem {
 public:
  PlayerMoveFixedSystem(ecs::GameContext& game, ecs::InputContext& input,
                        const core::settings::IPlayerParameters& playerParameters,
                        core::ITimeProvider& timeProvider, engine::physics::IPhysics& physics)
      : _game(game),
        _input(input),
        _playerParameters(playerParameters),
        _timeProvider(timeProvider),
        _gravity(physics.Gravity().Y) {}

  void Fixed() override;

 private:
  struct JumpForce {
    float Horizontal = 0;
    float Vertical = 0;
  };

  static engine::Vector3 GetPlayerVelocity(const ecs::GameEntity& player, float speed,
                                           engine::Vector3 velocity);
  JumpForce GetPlayerJumpForce(ecs::GameEntity& player) const;
  float GetPlayerGravityForce(ecs::GameEntity& player) const;
  float GetGravity(float time) const { return _gravity * time * time / _playerParameters.GravityDivider(); }
  static void CheckJumpAction(ecs::GameEntity& player);

  ecs::GameContext& _game;
  ecs::InputContext& _input;
  const core::settings::IPlayerParameters& _playerParameters;
  core::ITimeProvider& _timeProvider;
  const float _gravity;
};

}  // namespace game::world
