/*
 * Finds the container settings of a chest by its object type, and lets a patch change them.
 */
#pragma once

#include "core/settings/IChestsBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

struct ChestVo {
  ecs::ObjectType Type{};
  ecs::ContainerSettings Settings;
};
DESCRIBE(ChestVo, Type, Settings)

class ChestsBase : public Patchable<ChestsBase, IChestsBase, RemoteConfigParameter::Chests> {
 public:
  std::vector<ChestVo> Data;

  const ecs::ContainerSettings& GetSettingsByType(ecs::ObjectType objectType) const override {
    // Throws when the type has no record. The reference points into Data, so a later patch may
    // make it invalid.
    return GetFirst(Data, &ChestVo::Type, objectType, "[ChestBase] No settings for chest: {0}").Settings;
  }
  void Take(const ChestsBase& patch) { ApplyPatchToList(Data, patch.Data, &ChestVo::Type); }
};

}  // namespace core::settings
