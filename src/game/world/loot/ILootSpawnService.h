#pragma once

namespace game::world {

// Puts things to pick up on the sand.
class ILootSpawnService {
 public:
  virtual ~ILootSpawnService() = default;
  virtual void InitLoot() = 0;             // on the whole map, but not where the balloon stands
  virtual void SpawnLootOnMapRound() = 0;  // on the farthest row, which has just come into being
};

}  // namespace game::world
