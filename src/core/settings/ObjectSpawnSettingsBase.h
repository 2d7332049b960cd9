/*
 * Serves the amounts, zone and delays of spawning, together with lists of chances for what spawns.
 * The getters hand out references into Data, and Take assigns in place, so whoever holds such a
 * reference sees the patched values.
 */
#pragma once

#include "core/settings/IObjectSpawnSettingsBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

struct ObjectSpawnSettings {
  ObjectSpawnSettingsVo SpawnSettings;
  std::vector<ecs::LootChanceVo> LootChances;
  std::vector<EnvironmentObjectChanceVo> EnvironmentObjectChance;
  std::vector<EnvironmentObjectChanceVo> InterestPointObjectChance;
  std::vector<EnvironmentObjectChanceVo> OasisChance;
};
DESCRIBE(ObjectSpawnSettings, SpawnSettings, LootChances, EnvironmentObjectChance, InterestPointObjectChance,
         OasisChance)

class ObjectSpawnSettingsBase : public Patchable<ObjectSpawnSettingsBase, IObjectSpawnSettingsBase,
                                                 RemoteConfigParameter::ObjectSpawn> {
 public:
  using Chances = std::vector<EnvironmentObjectChanceVo>;

  ObjectSpawnSettings Data;

  const ObjectSpawnSettingsVo& SpawnSettings() const override { return Data.SpawnSettings; }
  const std::vector<ecs::LootChanceVo>& GetLootChances() const override { return Data.LootChances; }
  const Chances& GetEnvironmentChances() const override { return Data.EnvironmentObjectChance; }
  const Chances& GetInterestPointChances() const override { return Data.InterestPointObjectChance; }
  const Chances& GetOasisesChances() const override { return Data.OasisChance; }

  void Take(const ObjectSpawnSettingsBase& patch) {
    // Taken whole, while the lists below are merged record by record. RemoteSettingsService fills
    // up a patch by top-level members, so a partly given SpawnSettings is not completed from the
    // current one.
    Data.SpawnSettings = patch.Data.SpawnSettings;
    ApplyPatchToList(Data.LootChances, patch.Data.LootChances, &ecs::LootChanceVo::Type);
    // Pointers to members let one loop patch the three lists that share a record type. A
    // PrefabName that occurs twice in one patch list makes ApplyPatchToList throw.
    for (auto chances : {&ObjectSpawnSettings::EnvironmentObjectChance,
                         &ObjectSpawnSettings::InterestPointObjectChance, &ObjectSpawnSettings::OasisChance})
      ApplyPatchToList(Data.*chances, patch.Data.*chances, &EnvironmentObjectChanceVo::PrefabName);
  }
};

}  // namespace core::settings
