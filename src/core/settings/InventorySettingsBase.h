/*
 * Holds the settings of the player's bag. A patch replaces them as a whole: Take assigns the
 * patch's Data and merges nothing, so a patch needs to carry every value.
 */
#pragma once

#include "core/settings/IInventorySettingsBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

class InventorySettingsBase : public Patchable<InventorySettingsBase, IInventorySettingsBase,
                                               RemoteConfigParameter::InventorySettings> {
 public:
  ecs::ContainerSettings Data;

  const ecs::ContainerSettings& ContainerSettings() const override { return Data; }
  void Take(const InventorySettingsBase& patch) { Data = patch.Data; }
};

}  // namespace core::settings
