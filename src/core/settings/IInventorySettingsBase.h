#pragma once

#include "core/settings/ContainerSettings.h"
#include "core/settings/Patch.h"

namespace core::settings {

class IContainerSettingsBase {
 public:
  virtual ~IContainerSettingsBase() = default;
  virtual const settings::ContainerSettings& ContainerSettings() const = 0;
};

// The player's bag.
class IInventorySettingsBase : public IContainerSettingsBase, public IPatcher {};

}  // namespace core::settings
