/*
 * Moves the camera entity to its target's position plus an offset, which is not turned with the
 * target.
 */
#include "game/world/player/CameraTargetSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Offset.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Target.h"

namespace game::world {

void CameraTargetSystem::Late() {
  ecs::GameEntity* camera = _game.cameraEntity();
  if (!camera || !camera->hasTarget()) return;
  const ecs::GameEntity* target = _game.GetEntityWithUid(camera->target().Uid);
  // Without a target in the scene the camera stays where it was.
  if (!target || !target->hasLink()) return;

  const engine::Vector3 position = target->position().Value + camera->offset().Value;
  // The same value is told and stored, so both agree.
  ecs::TellGamePosition(*camera, position);
  camera->positionInPlace().Value = position;
}

}  // namespace game::world
