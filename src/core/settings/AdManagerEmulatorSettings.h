/*
 * Serves the settings of the ad emulator from a plain record, which is filled as a whole while the
 * getters only read it.
 */
#pragma once

#include "core/settings/IAdEmulatorSettings.h"
#include "engine/describe/Describe.h"

namespace core::settings {

// The names here are also given to DESCRIBE, so a renamed field has to change there too.
struct AdEmulatorSettings {
  EAdState AdState{};
  EAdType AdType{};
  float DelayTimeS = 0;
  int LoadFailsInRow = 0;
};
DESCRIBE(AdEmulatorSettings, AdState, AdType, DelayTimeS, LoadFailsInRow)

class AdManagerEmulatorSettings : public IAdEmulatorSettings {
 public:
  AdEmulatorSettings Data;

  EAdState AdState() const override { return Data.AdState; }
  EAdType AdType() const override { return Data.AdType; }
  float DelayTimeS() const override { return Data.DelayTimeS; }
  int LoadFailsInRow() const override { return Data.LoadFailsInRow; }
};

}  // namespace core::settings
