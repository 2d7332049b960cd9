/*
 * Looks up object, consumable and station settings by object type, each in a list of its own, and
 * merges patches into those lists.
 */
#include "core/settings/ObjectsSettingBase.h"

namespace core::settings {
namespace {

// Shared by the three getters, so the text names the type but not the list that lacks it.
constexpr std::string_view NoSettings = "[ObjectsSettingBase] No settings for object: {0}";

}  // namespace

const ObjectSettingVo& ObjectsSettingBase::GetObject(ecs::ObjectType type) const {
  return GetFirst(Data.ObjectSettings, &ObjectSettingVo::Type, type, NoSettings);
}

std::vector<const ObjectSettingVo*> ObjectsSettingBase::GetObjectsByPredicate(
    const std::function<bool(const ObjectSettingVo&)>& predicate) const {
  // These point into Data.ObjectSettings, in list order. A patch changes the records behind them
  // in place, but resizing the vector invalidates them.
  std::vector<const ObjectSettingVo*> chosen;
  for (const ObjectSettingVo& object : Data.ObjectSettings)
    if (predicate(object)) chosen.push_back(&object);
  return chosen;
}

const ConsumableObjectVo& ObjectsSettingBase::GetConsumable(ecs::ObjectType type) const {
  return GetFirst(Data.ConsumableSettings, &ConsumableObjectVo::Type, type, NoSettings);
}

const StationSettingVo& ObjectsSettingBase::GetStationSetting(ecs::ObjectType type) const {
  return GetFirst(Data.StationSettings, &StationSettingVo::Type, type, NoSettings);
}

// A duplicate type in a later list throws after the earlier lists have changed. ApplyPatch
// therefore tries Take on a copy first; a direct call has no such rehearsal.
void ObjectsSettingBase::Take(const ObjectsSettingBase& patch) {
  ApplyPatchToList(Data.ObjectSettings, patch.Data.ObjectSettings, &ObjectSettingVo::Type);
  ApplyPatchToList(Data.ConsumableSettings, patch.Data.ConsumableSettings, &ConsumableObjectVo::Type);
  ApplyPatchToList(Data.StationSettings, patch.Data.StationSettings, &StationSettingVo::Type);
}

}  // namespace core::settings
