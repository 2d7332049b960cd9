/*
 * Keeps the maps and finds one by its name. Name is also the key by which a patch's maps are
 * matched with these, so it should be unique.
 */
#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IMapsBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

class MapsBase : public Patchable<MapsBase, IMapsBase, RemoteConfigParameter::Maps> {
 public:
  std::vector<MapVo> Data;

  const MapVo& Get(const std::string& name) const override {
    return GetFirst(Data, &MapVo::Name, name, "[MapsBase] Can't find map with name: {0}");
  }
  void Take(const MapsBase& patch) { ApplyPatchToList(Data, patch.Data, &MapVo::Name); }
};

}  // namespace core::settings
