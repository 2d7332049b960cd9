/*
 * Creates the starting oasis and a second one ahead of it, one tile to a random side.
 */
#include "game/world/map/OasisInitializeSystem.h"

namespace game::world {

void OasisInitializeSystem::CreateObject(engine::Vector3 position) {
  _oases.SpawnTutorialOasis(position);
  const core::settings::MapSettingsVo& map = _map.MapSettings();
  const int side = _random.Range(0, 2) == 1 ? 1 : -1;
  // Ahead is negative Z: from the origin, with tiles of 10 and a distance of 50, the second oasis
  // stands at X 10 or -10 and Z -50.
  _oases.SpawnOasisByQueue(position + engine::Vector3{static_cast<float>(side * map.GroundTileSize), 0,
                                                      -map.SecondTutorialOasisDistance});
}

}  // namespace game::world
