/*
 * Decides for each item in the settings whether it lies in a row, then looks for free ground in
 * the tile. InitLoot and SpawnLootOnMapRound both go through SpawnLoot, where Grows chooses once
 * for both sides, while Place draws count and spots for each side on its own.
 */
#include "game/world/loot/LootSpawnService.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/TileSize.h"
#include "ecs/model/game/Transform.h"
#include "engine/base/Log.h"
#include "engine/scene/Object.h"

namespace game::world {
namespace {

constexpr int MaxCountIterationsSpawnInTile = 3;

}  // namespace

void LootSpawnService::InitLoot() {
  // With a half of 5, the rows run from -5 to 4, without 0.
  for (int row = -_halfOfRows; row < _halfOfRows; ++row)
    if (row != 0) SpawnLoot(row);
}

void LootSpawnService::SpawnLoot(int row) {
  for (const core::settings::TileLootSpawnVo& tiles : _loot.TileLootSpawn())
    for (const core::settings::TileLootSpawnHarvestItem& item : tiles.Harvest) {
      if (!Grows(item, tiles.TileLevel)) continue;  // on both sides or on none
      Place(item, tiles.TileLevel, row);
      // Column 0 is its own mirror and would get its loot twice.
      if (tiles.TileLevel > 0) Place(item, -tiles.TileLevel, row);
    }
}

bool LootSpawnService::Grows(const core::settings::TileLootSpawnHarvestItem& item, int column) {
  // An item without a chance grows in each row; its count is drawn instead, in CountOf.
  if (item.ChancePercent <= 0) return true;
  const bool isLucky = _random.Range(0, 100) <= item.ChancePercent;
  if (item.MostRowsWithout == 0) return isLucky;
  // What lay in the last rows of a saved game is not known, so the first new row counts as due.
  int& rowsWithout = _rowsWithout.try_emplace({column, item.Harvest}, item.MostRowsWithout).first->second;
  const bool grows = isLucky || rowsWithout >= item.MostRowsWithout;
  // With a MostRowsWithout of 3, the count goes from 0 to 3 through three unlucky rows, and the
  // fourth is then sure to get the item.
  rowsWithout = grows ? 0 : rowsWithout + 1;
  return grows;
}

void LootSpawnService::Place(const core::settings::TileLootSpawnHarvestItem& item, int column, int row) {
  CreateLootInTile(item.Harvest, CountOf(item), column, row);
}

int LootSpawnService::CountOf(const core::settings::TileLootSpawnHarvestItem& item) {
  return item.ChancePercent > 0 ? 1 : _random.Range(item.MinCount, item.MaxCount + 1);
}

void LootSpawnService::CreateLootInTile(ecs::ObjectType type, int count, int column, int row) {
  const ecs::GameEntity* const tile = _game.GetEntityWithTilePosition({column, 0, row});
  if (!tile || !tile->hasTransform()) {
    // The insertion succeeds only for a new column, so the same one isn't logged again with each
    // row.
    if (_missingColumns.insert(column).second)
      engine::LogWarning("[LootSpawnService] The map has no tile for loot in column " +
                         std::to_string(column));
    return;
  }
  const engine::Vector3 middle = tile->transform().Value->Position();
  const float half = static_cast<float>(tile->tileSize().Value) / 2;
  for (int i = 0; i < count; ++i)
    for (int attempt = 0; attempt < MaxCountIterationsSpawnInTile; ++attempt) {
      const float x = middle.X + _random.Range(-half, half);
      const float z = middle.Z + _random.Range(-half, half);
      const MapPlace place = _rayCasts.GetMapPositionByLayerAndTag(x, z);
      // A new spot is drawn, up to three in all. After that the piece is left out, so a tile can
      // get fewer than count.
      if (!place.IsGroundLayer) continue;  // something stands there
      _objects.SpawnLoot(type, place.Position);
      break;
    }
}

}  // namespace game::world
