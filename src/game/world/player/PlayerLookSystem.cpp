/*
 * Carries out PlayerLook requests: the pitch is held within the camera's limits, then the yaw goes
 * to player and camera alike, and the pitch to the camera alone. Nothing turns when the player or
 * the camera is missing or the player is dead.
 */
#include "game/world/player/PlayerLookSystem.h"

#include <cmath>

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/Rotation.h"

namespace game::world {

using engine::Quaternion;
using engine::Vector3;

namespace {

// The shortest way from one angle to another, in (-180, 180].
float Between(float from, float to) {
  // From 350 to 10 the difference of -340 becomes 20.
  const float way = std::remainder(to - from, 360.0f);
  return way <= -180 ? way + 360 : way;
}

}  // namespace

PlayerLookSystem::PlayerLookSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                   const core::settings::ICameraBase& cameraBase)
    : RequestSystem(action, ecs::ActionMatcher::PlayerLook()), _game(game), _cameraBase(cameraBase) {}

float PlayerLookSystem::ClampAngle(float angle, float min, float max) {
  const float toMin = Between(angle, min);
  const float toMax = Between(angle, max);
  // With limits of -60 and 60, an angle of 350 has the lower one 50 behind it and the upper one 70
  // ahead, so it is returned as 350, not as -10. The test needs a range narrower than 180 degrees.
  if (toMin <= 0 && toMax >= 0) return angle;
  return std::abs(toMin) < std::abs(toMax) ? min : max;
}

void PlayerLookSystem::CarryOut(const Request& request) {
  ecs::GameEntity* player = _game.playerEntity();
  ecs::GameEntity* camera = _game.cameraEntity();
  if (!player || !camera || _game.isPlayerDead()) return;

  const Vector3 wanted = request.Rotation.EulerAngles();
  const Vector3 body = player->rotation().Value.EulerAngles();
  const Vector3 eyes = camera->rotation().Value.EulerAngles();
  const auto& limits = _cameraBase.Settings();
  const float pitch = ClampAngle(wanted.X, limits.MinAngle, limits.MaxAngle);
  player->ReplaceRotation(Quaternion::Euler(body.X, wanted.Y, body.Z));
  camera->ReplaceRotation(Quaternion::Euler(pitch, wanted.Y, eyes.Z));
}

}  // namespace game::world
