/*
 * Turns the view towards the target of a look request, a bit each frame. Execute works out the
 * wanted rotation, goes part of the way and passes the result on as a player look. The request
 * stays in the action context between frames and is removed on arrival, or when the camera, the
 * target or the living player is gone.
 */
#include "game/world/player/LookToGameTargetSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/LookTo.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "game/GameExtensions.h"
#include "game/items/ActionExtensions.h"
#include "game/world/player/PlayerLookSystem.h"

namespace game::world {

using engine::Quaternion;
using engine::Vector3;

namespace {

constexpr float TurnPerSecond = 5;   // shares of what is left of the way
// Needed because each step covers only a share of the rest, so the end is approached but not met
// exactly.
constexpr float CloseEnough = 0.5f;  // degrees

}  // namespace

void LookToGameTargetSystem::Execute() {
  if (!_action.hasLookTo()) return;
  const auto lookTo = _action.lookTo();
  const ecs::GameEntity* camera = _game.cameraEntity();
  const ecs::GameEntity* target = _game.GetEntityWithUid(lookTo.TargetUid);
  if (!camera || !target || _game.isPlayerDead()) {
    _action.RemoveLookTo();
    return;
  }

  // Uses the nearest possible angle. A target too high or too low would never be reached otherwise.
  const Vector3 way = game::GetPosition(*target) + lookTo.LookOffset - camera->position().Value;
  const Vector3 angles = Quaternion::LookRotation(way).EulerAngles();
  const auto& limits = _cameraBase.Settings();
  // Only the pitch is limited; a roll of 0 keeps the view level.
  const Quaternion wanted = Quaternion::Euler(
      PlayerLookSystem::ClampAngle(angles.X, limits.MinAngle, limits.MaxAngle), angles.Y, 0);

  // A frame of 0.02 s gives a share of 0.1: of 90 degrees left it turns 9, then 8.1 of the
  // remaining 81.
  const Quaternion turned =
      Slerp(camera->rotation().Value, wanted, _timeProvider.DeltaTime() * TurnPerSecond);
  // Measured against the limited rotation, so a target beyond the limits ends the request too. The
  // last turn is still sent below.
  if (Angle(wanted * Vector3::Forward(), turned * Vector3::Forward()) < CloseEnough) _action.RemoveLookTo();
  items::CreatePlayerLook(_action, turned);
}

}  // namespace game::world
