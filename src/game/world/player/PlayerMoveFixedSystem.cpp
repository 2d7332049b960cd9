#include "game/world/player/PlayerMoveFixedSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/game/CollisionFlags.h"
#include "ecs/model/game/GravityForce.h"
#include "ecs/model/game/GravityTime.h"
#include "ecs/model/game/JumpTime.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Velocity.h"
#include "ecs/model/input/MoveVelocity.h"
#include "engine/base/Quaternion.h"

namespace game::world {

using engine::Vector3;
using engine::physics::CollisionFlags;

namespace {

// A jump leads up at 75 degrees, as far as the player walks while he jumps.
constexpr float CosJump = 0.258819f;
constexpr float SinJump = 0.965926f;

}  // namespace

void PlayerMoveFixedSystem::Fixed() {
  ecs::GameEntity* player = _game.playerEntity();
  if (!player || !player->hasLink() || player->isDestroyed()) return;

  const Vector3 stick = _input.moveVelocity().Value;
  const Vector3 walk =
      GetPlayerVelocity(*player, player->speed().Value * _timeProvider.FixedDeltaTime(), stick);
  player->velocityInPlace().Value = walk;

  Vector3 step = walk;
  if (player->hasJumpTime()) {
    const JumpForce jump = GetPlayerJumpForce(*player);
    step += GetPlayerVelocity(*player, 1, stick * jump.Horizontal);
    step.Y += jump.Vertical;
  } else {
    step.Y += GetPlayerGravityForce(*player);
  }
  if (stick != Vector3{} || player->hasJumpTime()) _game.isPlayerStartMove(true);
  ecs::TellVelocity(*player, step);
  CheckJumpAction(*player);
}

// Forward on the stick is where the player looks.
Vector3 PlayerMoveFixedSystem::GetPlayerVelocity(const ecs::GameEntity& player, float speed,
                                                 Vector3 velocity) {
  const float aside = engine::AngleAboutUp(Vector3::Forward(), velocity);
  const Vector3 direction =
      engine::Quaternion::AngleAxis(aside, Vector3::Up()) * player.lookDirection().Value;
  return direction * (velocity.Length() * speed);
}

PlayerMoveFixedSystem::JumpForce PlayerMoveFixedSystem::GetPlayerJumpForce(ecs::GameEntity& player) const {
  float& time = player.jumpTimeInPlace().Value;
  time += _timeProvider.FixedDeltaTime() * _playerParameters.JumpSpeed();
  const float force = time * _playerParameters.JumpForce();
  return {.Horizontal = force * CosJump, .Vertical = force * SinJump + GetGravity(time)};
}

// The fall since the last step. On the ground it is a push that keeps the player there, also down a slope.
float PlayerMoveFixedSystem::GetPlayerGravityForce(ecs::GameEntity& player) const {
  const float step = _timeProvider.FixedDeltaTime();
  float& time = player.gravityTimeInPlace().Value;
  float& fallen = player.gravityForceInPlace().Value;
  if (Has(player.collisionFlags().Value, CollisionFlags::Below)) {
    time = 0;
    fallen = 1;
  }
  time += step;
  return GetGravity(time) - std::exchange(fallen, GetGravity(time));
}

// A jump ends at a ceiling as it does on the ground.
void PlayerMoveFixedSystem::CheckJumpAction(ecs::GameEntity& player) {
  const CollisionFlags touched = player.collisionFlags().Value;
  const bool isOver = Has(touched, CollisionFlags::Above) || Has(touched, CollisionFlags::Below);
  if (player.hasJumpTime() && isOver) player.RemoveJumpTime();
}

}  // namespace game::world
