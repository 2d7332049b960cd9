#pragma once

#include "engine/base/DateTime.h"

namespace engine {

// What the clock on the player's wall shows, and how far it is ahead of UTC.
struct LocalTime {
  DateTime Shown;
  TimeSpan Offset;

  static LocalTime At(DateTime utc);  // in the zone of this device
  constexpr DateTime Utc() const { return Shown - Offset; }
  bool operator==(const LocalTime&) const = default;
};

// The zone's own offset from UTC, without daylight saving.
TimeSpan ZoneOffset();

}  // namespace engine
