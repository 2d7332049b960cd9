#pragma once

#include <string>

#include "ecs/model/EEnemyType.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct OasisSpawnEnemyVo {
  std::string OasisName;
  ecs::EEnemyType EnemyType = ecs::EEnemyType::Seeker;
  int StartEnemyCount = 0;  // at once
  int MaxSpawnedEnemy = 0;  // alive at one time
  int EnemyCount = 0;       // in all
  float MinSpawnDelay = 0;  // seconds until the next one
  float MaxSpawnDelay = 0;
};
DESCRIBE(OasisSpawnEnemyVo, OasisName, EnemyType, StartEnemyCount, MaxSpawnedEnemy, EnemyCount, MinSpawnDelay,
         MaxSpawnDelay)

class IOasisSpawnEnemyBase {
 public:
  virtual ~IOasisSpawnEnemyBase() = default;
  virtual const OasisSpawnEnemyVo* Get(const std::string& name) const = 0;  // null for a peaceful oasis
};

}  // namespace core::settings
