/*
 * Keeps a single switch for developers as described data and answers the interface straight from
 * it; without other data the tutorial is off.
 */
#pragma once

#include "core/settings/IDebugSettingsBase.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct DebugSettings {
  bool EnableTutorial = false;
};
DESCRIBE(DebugSettings, EnableTutorial)

class DebugSettingsBase : public IDebugSettingsBase {
 public:
  DebugSettings Data;

  bool EnableTutorial() const override { return Data.EnableTutorial; }
};

}  // namespace core::settings
