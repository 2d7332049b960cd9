#pragma once

#include <string>
#include <vector>

#include "ecs/model/LootChanceVo.h"
#include "engine/base/Vector.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

// Chooses loot, scenery and oases by chance, and spawns loot and flying boxes.
class IObjectService {
 public:
  virtual ~IObjectService() = default;

  virtual ecs::ObjectType GetLootByChance(const std::vector<ecs::LootChanceVo>& lootChances) = 0;
  virtual ecs::ObjectType GetLootByChance() = 0;
  // Names of templates. Empty when there is nothing to choose from.
  virtual std::string GetEnvironmentByChance() = 0;
  virtual std::string GetInterestPointByChance() = 0;
  virtual std::string GetOasisByChance() = 0;
  virtual std::string GetOasisByQueue() = 0;  // one after the other, then from the first again

  virtual void SpawnLoot(ecs::ObjectType lootType, engine::Vector3 spawnPosition) = 0;
  virtual std::string GetTutorialOasis() = 0;
  virtual ecs::GameEntity& SpawnFlyingBox(engine::Vector3 spawnPosition) = 0;
};

}  // namespace game::items
