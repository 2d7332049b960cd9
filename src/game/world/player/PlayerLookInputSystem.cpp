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
constexpr float Nudge = 3;  // pixels in a frame, as when he lets go of a key while the hand lies on the mouse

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

  const engine::Vector3 moved = _input.rotateVelocity().Value;
  if (moved.Length() > Nudge && _action.hasLookTo()) _action.RemoveLookTo();
  const float sensitivity = _inGameSettingsService.Settings().CameraSensitivity * _timeProvider.DeltaTime();
  const engine::Vector3 from = camera->rotation().Value.EulerAngles();
  const float pitch = std::remainder(from.X, 360.0f) + moved.Z * sensitivity;
  // Limits the angle, since looking past his own feet would turn the player round.
  const engine::Vector3 to = {std::clamp(pitch, -Steepest, Steepest), from.Y + moved.X * sensitivity, from.Z};
  items::CreatePlayerLook(_action, engine::Quaternion::Euler(to));
}

}  // namespace game::world
