/*
 * Compares the ground's Z with the end of its way in each run and sets it back once it gets there.
 */
#include "game/world/map/ReplaceMapSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Position.h"

namespace game::world {

void ReplaceMapSystem::Execute() {
  ecs::GameEntity* const ground = _game.groundEntity();
  if (!ground) return;
  const core::settings::MapSettingsVo& map = _settings.MapSettings();
  const float beyondEnd = ground->position().Value.Z - map.MoveEnd.Z;
  if (beyondEnd < 0) return;
  // The overshoot is kept: with a start at 0 and an end at 100, ground at 103 goes to 3. Dropping
  // it would make the sand jerk.
  ground->ReplacePosition(map.MoveStart + engine::Vector3{0, 0, beyondEnd});
}

}  // namespace game::world
