/*
 * Keeps reading a container's settings apart from patching them: the first interface only reads,
 * the second adds IPatcher to it.
 */
#pragma once

#include "core/settings/IPatcher.h"
#include "ecs/model/ContainerSettings.h"

namespace core::settings {

class IContainerSettingsBase {
 public:
  virtual ~IContainerSettingsBase() = default;
  virtual const ecs::ContainerSettings& ContainerSettings() const = 0;
};

// The player's bag.
class IInventorySettingsBase : public IContainerSettingsBase, public IPatcher {};

}  // namespace core::settings
