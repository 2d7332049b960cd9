#include "game/world/player/PlayerLookInputSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/input/RotateVelocity.h"

namespace game::world {

PlayerLookInputSystem::PlayerLookInputSystem(ecs::InputContext& input, ecs::GameContext& game,
                                             ecs::ActionContext& action,
                                             persistence::IInGameSettingsService& inGameSettingsService,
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
  const float sensitivity = _inGameSettingsService.Settings().CameraSensitivity * _timeProvider.DeltaTime();
  const engine::Vector3 angles =
      camera->rotation().Value.EulerAngles() + engine::Vector3{moved.Z, moved.X, 0} * sensitivity;
  _action.CreateEntity().AddPlayerLook(engine::Quaternion::Euler(angles));
}

}  // namespace game::world
