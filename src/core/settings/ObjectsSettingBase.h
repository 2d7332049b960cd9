/*
 * Keeps general, consumable and station settings in one database that serves three interfaces.
 * Patchable brings in the first interface and the patching, so a single patch under the Objects
 * parameter covers the three lists.
 */
#pragma once

#include "core/settings/IConsumableObjectsBase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/IStationsSettingBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

// In each list Type is the key, for lookups as well as for patches.
struct ObjectsSettings {
  std::vector<ObjectSettingVo> ObjectSettings;
  std::vector<ConsumableObjectVo> ConsumableSettings;
  std::vector<StationSettingVo> StationSettings;
};
DESCRIBE(ObjectsSettings, ObjectSettings, ConsumableSettings, StationSettings)

// What every type of object is, and what some of them are besides.
class ObjectsSettingBase
    : public Patchable<ObjectsSettingBase, IObjectsSettingBase, RemoteConfigParameter::Objects>,
      public IConsumableObjectsBase,
      public IStationsSettingBase {
 public:
  ObjectsSettings Data;

  const ObjectSettingVo& GetObject(ecs::ObjectType type) const override;
  std::vector<const ObjectSettingVo*> GetObjectsByPredicate(
      const std::function<bool(const ObjectSettingVo&)>& predicate) const override;
  // Needs an entry in ConsumableSettings; the general settings of the same type are not consulted.
  const ConsumableObjectVo& GetConsumable(ecs::ObjectType type) const override;
  const StationSettingVo& GetStationSetting(ecs::ObjectType type) const override;
  void Take(const ObjectsSettingBase& patch);
};

}  // namespace core::settings
