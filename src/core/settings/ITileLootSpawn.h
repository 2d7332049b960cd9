#pragma once

#include <vector>

#include "core/settings/IPatcher.h"
#include "core/settings/MayMiss.h"
#include "ecs/model/ObjectType.h"

namespace core::settings {

struct TileLootSpawnHarvestItem {
  ecs::ObjectType Harvest{};
  int ChancePercent = 0;  // one piece in ChancePercent + 1 of 100 cases; 0: always MinCount to MaxCount
  int MinCount = 1;
  int MaxCount = 1;
  int MostRowsWithout = 0;  // after so many without a piece the next row has one; 0: chance decides
};
MAY_MISS(TileLootSpawnHarvestItem, MinCount, MaxCount, MostRowsWithout)
DESCRIBE(TileLootSpawnHarvestItem, Harvest, ChancePercent, MinCount, MaxCount, MostRowsWithout)

// What grows in a column of the ground, and in the one as far on the other side of the middle.
struct TileLootSpawnVo {
  int TileLevel = 0;
  std::vector<TileLootSpawnHarvestItem> Harvest;
};
DESCRIBE(TileLootSpawnVo, TileLevel, Harvest)

class ITileLootSpawn : public IPatcher {
 public:
  virtual const std::vector<TileLootSpawnVo>& TileLootSpawn() const = 0;
  virtual const TileLootSpawnVo* GetDataByTileLevel(int tileLevel) const = 0;  // null when nothing grows
};

}  // namespace core::settings
