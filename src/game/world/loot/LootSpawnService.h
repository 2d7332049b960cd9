/*
 * Spreads loot over the map's tiles row by row, as the settings list it. The counts of rows
 * without an item live on between calls, so the same service must be kept while the map moves on,
 * or MostRowsWithout starts afresh.
 */
#pragma once

#include <map>
#include <set>
#include <utility>

#include "core/services/IRandomProvider.h"
#include "core/settings/IGameSettingsBase.h"
#include "core/settings/ITileLootSpawn.h"
#include "game/items/IObjectService.h"
#include "game/world/IRayCastProvider.h"
#include "game/world/loot/ILootSpawnService.h"

namespace ecs {
class GameContext;
}

namespace game::world {

class LootSpawnService : public ILootSpawnService {
 public:
  LootSpawnService(ecs::GameContext& game, const core::settings::IGameSettingsBase& map,
                   const core::settings::ITileLootSpawn& loot, items::IObjectService& objects,
                   IRayCastProvider& rayCasts, core::IRandomProvider& random)
      : _game(game),
        _halfOfRows(map.MapSettings().GroundTileZCount / 2),
        _loot(loot),
        _objects(objects),
        _rayCasts(rayCasts),
        _random(random) {}

  void InitLoot() override;
  // The smallest row number is the farthest row.
  void SpawnLootOnMapRound() override { SpawnLoot(-_halfOfRows); }

 private:
  void SpawnLoot(int row);
  // More than a question: it can move the count of empty rows on, so it must be called once for an
  // item, column and row.
  bool Grows(const core::settings::TileLootSpawnHarvestItem& item, int column);
  void Place(const core::settings::TileLootSpawnHarvestItem& item, int column, int row);
  void CreateLootInTile(ecs::ObjectType type, int count, int column, int row);
  int CountOf(const core::settings::TileLootSpawnHarvestItem& item);

  ecs::GameContext& _game;
  // Rounded down: 11 rows give 5.
  const int _halfOfRows;
  const core::settings::ITileLootSpawn& _loot;
  items::IObjectService& _objects;
  IRayCastProvider& _rayCasts;
  core::IRandomProvider& _random;
  // The column is the one in the settings, so one entry stands for both sides.
  std::map<std::pair<int, ecs::ObjectType>, int> _rowsWithout;  // by column
  std::set<int> _missingColumns;                                // already logged
};

}  // namespace game::world
