#pragma once

#include "core/settings/IInventorySettingsBase.h"

namespace core::settings {

class InventorySettingsBase : public Patchable<InventorySettingsBase, IInventorySettingsBase,
                                               RemoteConfigParameter::InventorySettings> {
 public:
  settings::ContainerSettings Data;

  const settings::ContainerSettings& ContainerSettings() const override { return Data; }
  void Take(const InventorySettingsBase& patch) { Data = patch.Data; }
};

}  // namespace core::settings
