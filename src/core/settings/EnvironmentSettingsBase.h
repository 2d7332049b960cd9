/*
 * Holds the rates at which hunger, thirst and health fall, along with the look of collected loot,
 * and answers the interface from them. A patch reaches only the four rates; the preview's material
 * and delay stay as they are in Data.
 */
#pragma once

#include "core/settings/IEnvironmentSettings.h"
#include "core/settings/Patch.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct EnvironmentSettings {
  float DecreaseHungerPerSec = 0;
  float DecreaseThirstPerSec = 0;
  float DecreaseHealthPerSecFromHunger = 0;
  float DecreaseHealthPerSecFromThirst = 0;
  std::string PreviewLootCollectedMaterial;
  float PreviewLootDestroyDelaySec = 0;
};
DESCRIBE(EnvironmentSettings, DecreaseHungerPerSec, DecreaseThirstPerSec, DecreaseHealthPerSecFromHunger,
         DecreaseHealthPerSecFromThirst, PreviewLootCollectedMaterial, PreviewLootDestroyDelaySec)

class EnvironmentSettingsBase
    : public Patchable<EnvironmentSettingsBase, IEnvironmentSettings, RemoteConfigParameter::Environment> {
 public:
  EnvironmentSettings Data;

  float DecreaseHungerPerSec() const override { return Data.DecreaseHungerPerSec; }
  float DecreaseThirstPerSec() const override { return Data.DecreaseThirstPerSec; }
  float DecreaseHealthPerSecFromHunger() const override { return Data.DecreaseHealthPerSecFromHunger; }
  float DecreaseHealthPerSecFromThirst() const override { return Data.DecreaseHealthPerSecFromThirst; }
  const std::string& GetPreviewLootCollectedMaterial() const override {
    return Data.PreviewLootCollectedMaterial;
  }
  float PreviewLootDestroyDelaySec() const override { return Data.PreviewLootDestroyDelaySec; }

  void Take(const EnvironmentSettingsBase& patch) {
    // The loop goes over pointers to members, which must all be of one type here, so a new float
    // rate needs only its name in this list to be patched. Each rate is copied whatever its value:
    // a patch that holds 0 for hunger sets hunger to 0 and does not keep the old rate.
    for (auto rate : {&EnvironmentSettings::DecreaseHungerPerSec, &EnvironmentSettings::DecreaseThirstPerSec,
                      &EnvironmentSettings::DecreaseHealthPerSecFromHunger,
                      &EnvironmentSettings::DecreaseHealthPerSecFromThirst})
      Data.*rate = patch.Data.*rate;
  }
};

}  // namespace core::settings
