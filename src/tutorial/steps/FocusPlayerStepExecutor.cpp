/*
 * Asks in each frame for a view a little nearer to the place, until the seconds are over or the
 * step is reset.
 */
#include "tutorial/steps/FocusPlayerStepExecutor.h"

#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "game/items/ActionExtensions.h"

namespace tutorial {

void FocusPlayerStepExecutor::Execute() {
  _turning = _scheduler.EveryFrame([this] { Turn(); });
  // Without seconds no timer is made, and the turning goes on until Reset.
  if (_seconds) _end = _scheduler.After(*_seconds, [this] { Reset(); });
}

void FocusPlayerStepExecutor::Reset() {
  _turning.End();
  _end.End();
}

void FocusPlayerStepExecutor::Turn() {
  const ecs::GameEntity* camera = _game.cameraEntity();
  const std::optional<engine::Vector3> place = _place();
  if (!camera || !place || _game.isGamePaused()) return;
  const engine::Quaternion now = camera->rotation().Value;
  const engine::Quaternion wanted =
      engine::Quaternion::LookRotation((*place - camera->position().Value).Normalized());
  // At 0.02 seconds a frame the share is 0.02 * 5 = 0.1, so 50 degrees shrink to 45, then to 40.5.
  game::items::CreatePlayerLook(_action, engine::Slerp(now, wanted, _clock.DeltaTime() * Speed));
}

}  // namespace tutorial
