#pragma once

#include "engine/describe/Describe.h"

namespace core::settings {

// How many things stand on the sand at first, where they may stand, and how long it takes until more come.
struct ObjectSpawnSettingsVo {
  int LootObjects = 30;
  int EnvironmentObjects = 15;
  int InterestPointObjects = 2;
  int OasisObjects = 2;
  engine::Rect SpawnZone;  // things come in at its least z and leave at its greatest
  float MinLootDelay = 0;
  float MaxLootDelay = 0;
  float MinEnvironmentDelay = 0;
  float MaxEnvironmentDelay = 0;
  float MinInterestPointDelay = 0;
  float MaxInterestPointDelay = 0;
  float MinOasisPointDelay = 0;
  float MaxOasisPointDelay = 0;
};
DESCRIBE(ObjectSpawnSettingsVo, LootObjects, EnvironmentObjects, InterestPointObjects, OasisObjects,
         SpawnZone, MinLootDelay, MaxLootDelay, MinEnvironmentDelay, MaxEnvironmentDelay,
         MinInterestPointDelay, MaxInterestPointDelay, MinOasisPointDelay, MaxOasisPointDelay)

}  // namespace core::settings
