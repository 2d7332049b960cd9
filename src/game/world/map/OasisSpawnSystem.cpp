#include "game/world/map/OasisSpawnSystem.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/Transform.h"
#include "engine/base/Log.h"
#include "engine/scene/Object.h"
#include "game/world/map/TileGrid.h"

namespace game::world {

OasisSpawnSystem::OasisSpawnSystem(ecs::GameContext& game, ecs::MatchContext& match,
                                   const core::settings::IGameSettingsBase& map, core::ITimeProvider& time,
                                   const core::settings::IObjectSpawnSettingsBase& settings,
                                   core::IRandomProvider& random, IOasisSpawnService& oases)
    : AObjectsSpawnSystem(match, map, time),
      _game(game),
      _map(map),
      _farthestRow(TileGrid(map.MapSettings()).FirstRow()),
      _settings(settings),
      _random(random),
      _oases(oases) {}

float OasisSpawnSystem::NextSpawnTime() {
  const core::settings::ObjectSpawnSettingsVo& spawn = _settings.SpawnSettings();
  return _random.Range(spawn.MinOasisPointDelay, spawn.MaxOasisPointDelay);
}

// Follows from how far the last oasis has come. If the count began anew whenever a saved game goes on, the
// next oasis could be farther away than the fuel lasts.
float OasisSpawnSystem::TimeSinceLast() {
  if (!_game.isLoaded()) return 0;
  const core::settings::MapSettingsVo& map = _map.MapSettings();
  const auto begin = static_cast<float>(_farthestRow * map.GroundTileSize);
  float way = _settings.SpawnSettings().MaxOasisPointDelay * static_cast<float>(map.MaxSpeed);
  for (const ecs::GameEntity& oasis : _game.GetGroup(ecs::GameMatcher::Oasis()))
    if (!oasis.hasParent()) way = std::min(way, oasis.position().Value.Z - begin);
  return way / static_cast<float>(map.MaxSpeed);
}

std::optional<engine::Vector3> OasisSpawnSystem::GetRandomSpawnPoint() {
  const int column = _random.Range(0, 2) == 0 ? 1 : -1;
  const ecs::GameEntity* const tile = _game.GetEntityWithTilePosition({column, 0, _farthestRow});
  if (tile && tile->hasTransform()) return tile->transform().Value->Position();
  // In the first frame of a saved game the tiles are not in the scene yet.
  if (!tile && !std::exchange(_isMissTold, true))
    engine::LogWarning("[OasisSpawnSystem] The map has no tile in column " + std::to_string(column) +
                       " of row " + std::to_string(_farthestRow));
  return {};
}

}  // namespace game::world
