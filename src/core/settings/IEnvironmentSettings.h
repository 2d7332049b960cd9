#pragma once

#include <string>

#include "core/settings/IPatcher.h"

namespace core::settings {

class IEnvironmentSettings : public IPatcher {
 public:
  virtual float DecreaseHungerPerSec() const = 0;
  virtual float DecreaseThirstPerSec() const = 0;
  virtual float DecreaseHealthPerSecFromHunger() const = 0;
  virtual float DecreaseHealthPerSecFromThirst() const = 0;

  // The ghost that stays where something was collected, until it has faded.
  virtual const std::string& GetPreviewLootCollectedMaterial() const = 0;
  virtual float PreviewLootDestroyDelaySec() const = 0;
};

}  // namespace core::settings
