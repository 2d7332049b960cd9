/*
 * Turns the rotation input into a request for a new look direction. The turn is the input's
 * velocity times the sensitivity and the length of the frame; it is added to the camera's present
 * angles, and the result goes out as a PlayerLook action. Nothing is rotated here, and without a
 * camera the input is dropped.
 */
#include "game/world/player/PlayerLookInputSystem.h"

#include <algorithm>
#include <cmath>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/input/RotateVelocity.h"
#include "game/items/ActionExtensions.h"

namespace game::world {
namespace {

constexpr float Steepest = 89;  // degrees
// Degrees in a frame. A hand that only lies on the mouse turns no farther.
constexpr float Nudge = 0.3f;

}  // namespace

PlayerLookInputSystem::PlayerLookInputSystem(ecs::InputContext& input, ecs::GameContext& game,
                                             ecs::ActionContext& action,
                                             core::IInGameSettingsService& inGameSettingsService,
                                             core::ITimeProvider& timeProvider)
    : ReactiveSystem(input, {ecs::InputMatcher::RotateVelocity().Added()}),
      _input(input),
      _game(game),
      _action(action),
      _inGameSettingsService(inGameSettingsService),
      _timeProvider(timeProvider) {}

void PlayerLookInputSystem::React(engine::entities::EntitySpan<ecs::InputEntity>) {
  const ecs::GameEntity* camera = _game.cameraEntity();
  if (!camera) return;

  const float sensitivity = _inGameSettingsService.Settings().CameraSensitivity * _timeProvider.DeltaTime();
  const engine::Vector3 turn = _input.rotateVelocity().Value * sensitivity;
  // A smaller turn still moves the view, but leaves a LookTo in force.
  if (turn.Length() > Nudge && _action.hasLookTo()) _action.RemoveLookTo();
  const engine::Vector3 from = camera->rotation().Value.EulerAngles();
  // Brings the camera's pitch into [-180, 180] before the limits apply: 350 becomes -10, while
  // unchanged it would be cut to 89.
  const float pitch = std::remainder(from.X, 360.0f) + turn.Z;
  // Limits the angle, since looking past his own feet would turn the player round.
  const engine::Vector3 to = {std::clamp(pitch, -Steepest, Steepest), from.Y + turn.X, from.Z};
  items::CreatePlayerLook(_action, engine::Quaternion::Euler(to));
}

}  // namespace game::world
