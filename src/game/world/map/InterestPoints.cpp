/*
 * Draws places for interest points in whole tiles and creates an environment object there. Both
 * ways of drawing a place rest on DrawColumn, and each gives none if it does. Create then picks
 * the object by chance and turns it at random about the upright axis.
 */
#include "game/world/map/InterestPoints.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Position.h"
#include "engine/base/Log.h"
#include "game/GameExtensions.h"
#include "game/world/map/TileGrid.h"

namespace game::world {
namespace {

// The number of cells on one side of the middle, rounded up.
int HalfOf(int cells) {
  // So 5 cells give 3, and 4 give 2.
  return (cells + 1) / 2;
}

}  // namespace

// Draws a place for a new game. Rows are drawn like columns, so the points lie as far ahead and behind as to
// the sides.
std::optional<engine::Vector3> InterestPoints::DrawPlace() {
  const core::settings::MapSettingsVo& map = _settings.MapSettings();
  const std::optional<int> column = DrawColumn();
  const std::optional<int> row = DrawColumn();
  if (!column || !row) return {};
  return engine::Vector3{static_cast<float>(*column * map.GroundTileSize), 0,
                         map.MoveStart.Z + static_cast<float>(*row * map.GroundTileSize)};
}

std::optional<engine::Vector3> InterestPoints::DrawPlaceOnHorizon() {
  const core::settings::MapSettingsVo& map = _settings.MapSettings();
  const ecs::GameEntity* const ground = _game.groundEntity();
  const std::optional<int> column = DrawColumn();
  if (!ground || !column) return {};
  // The ground moves towards greater Z, so ahead means a smaller Z. With tiles of 10 and 7 rows,
  // the point lies 40 below the ground's Z.
  const int ahead = map.GroundTileSize * HalfOf(map.GroundTileZCount);
  return engine::Vector3{static_cast<float>(map.GroundTileSize * *column), 0,
                         ground->position().Value.Z - static_cast<float>(ahead)};
}

// Picks a side first and then a column on it, leaving the middle free. With 9 columns and an
// offset of 2, the limits are 2 and 5 on one side, -5 and -2 on the other.
std::optional<int> InterestPoints::DrawColumn() {
  const core::settings::MapSettingsVo& map = _settings.MapSettings();
  const int half = HalfOf(map.GroundTileXCount);
  const int free = map.TileCenterOffset;
  const bool isOnPositiveSide = _random.Range(0, 2) == 1;
  const int column = isOnPositiveSide ? _random.Range(free, half) : _random.Range(-half, -free);
  // If the offset reaches half the width, no column is left beside the middle and the draw is
  // dropped.
  if (free < half && TileGrid(map).HasColumn(column)) return column;
  // Only the first miss of this object is logged, as misses can repeat throughout a game.
  if (!std::exchange(_isMissTold, true))
    engine::LogWarning("[InterestPoints] The map has no column " + std::to_string(column));
  return {};
}

void InterestPoints::Create(engine::Vector3 position) {
  const std::string name = _objects.GetInterestPointByChance();
  if (name.empty()) return;
  const engine::Quaternion rotation = engine::Quaternion::Euler(0, _random.Range(0.0f, 360.0f), 0);
  game::CreateEnvironment(_game, _uids, name, position, rotation);
}

}  // namespace game::world
