/*
 * Hands out how objects are spawned, together with separate lists of chances for loot,
 * environment, interest points and oases. The last three share one record, a name with a weight,
 * so a change to that record touches them all.
 */
#pragma once

#include <string>

#include "core/settings/IPatcher.h"
#include "core/settings/ObjectSpawnSettingsVo.h"
#include "ecs/model/LootChanceVo.h"

namespace core::settings {

struct EnvironmentObjectChanceVo {
  std::string PrefabName;
  float Weight = 0;
};
DESCRIBE(EnvironmentObjectChanceVo, PrefabName, Weight)

class IObjectSpawnSettingsBase : public IPatcher {
 public:
  virtual const ObjectSpawnSettingsVo& SpawnSettings() const = 0;
  virtual const std::vector<ecs::LootChanceVo>& GetLootChances() const = 0;
  virtual const std::vector<EnvironmentObjectChanceVo>& GetEnvironmentChances() const = 0;
  virtual const std::vector<EnvironmentObjectChanceVo>& GetInterestPointChances() const = 0;
  virtual const std::vector<EnvironmentObjectChanceVo>& GetOasisesChances() const = 0;
};

}  // namespace core::settings
