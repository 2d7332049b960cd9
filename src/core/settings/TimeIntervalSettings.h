/*
 * Holds the delay before the game result is shown, 0 until data sets it, and hands it out through
 * the interface.
 */
#pragma once

#include "core/settings/ITimeIntervalSettings.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct TimeIntervals {
  float TimeDelayShowGameResult = 0;
};
DESCRIBE(TimeIntervals, TimeDelayShowGameResult)

class TimeIntervalSettings : public ITimeIntervalSettings {
 public:
  TimeIntervals Data;

  float TimeDelayShowGameResult() const override { return Data.TimeDelayShowGameResult; }
};

}  // namespace core::settings
