/*
 * Asks the derived class once for a count and then for a place that many times; a turn without a
 * place is not repeated, so fewer things can appear.
 */
#include "game/world/map/AObjectsInitializeSystem.h"

#include "ecs/model/GameContext.h"

namespace game::world {

void AObjectsInitializeSystem::Initialize() {
  if (_game.isLoaded()) return;
  const int count = GetSpawnCount();
  for (int i = 0; i < count; ++i)
    if (const auto position = GetSpawnPosition()) CreateObject(*position);
}

}  // namespace game::world
