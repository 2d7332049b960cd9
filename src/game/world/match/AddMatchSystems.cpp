/*
 * Registers the systems that look after a match as a whole: its sky, its starting values, its
 * running time and its frame rates.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/match/FpsSystem.h"
#include "game/world/match/MatchCurrentTimeSystem.h"
#include "game/world/match/MatchInitializeSystem.h"
#include "game/world/match/SkySystem.h"

namespace game::world {

void AddMatchSystems(ecs::SystemCatalog& systems) {
  systems.Add<SkySystem>();
  systems.Add<MatchInitializeSystem>();
  systems.Add<MatchCurrentTimeSystem>();
  systems.Add<FpsSystem>();
}

}  // namespace game::world
