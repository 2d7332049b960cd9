/*
 * Keeps loot entries in one list, with the tile level as the key both for lookups and for patches.
 */
#pragma once

#include "core/settings/ITileLootSpawn.h"
#include "core/settings/Patch.h"

namespace core::settings {

class TileLootSpawnScriptable
    : public Patchable<TileLootSpawnScriptable, ITileLootSpawn, RemoteConfigParameter::TileLootSpawn> {
 public:
  std::vector<TileLootSpawnVo> Data;

  const std::vector<TileLootSpawnVo>& TileLootSpawn() const override { return Data; }
  // Points into Data, so do not keep the answer while the list may change; null when no entry has
  // this level.
  const TileLootSpawnVo* GetDataByTileLevel(int tileLevel) const override {
    return FindFirst(Data, &TileLootSpawnVo::TileLevel, tileLevel);
  }
  void Take(const TileLootSpawnScriptable& patch) {
    ApplyPatchToList(Data, patch.Data, &TileLootSpawnVo::TileLevel);
  }
};

}  // namespace core::settings
