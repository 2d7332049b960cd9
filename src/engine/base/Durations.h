#pragma once

#include <string>

#include "engine/base/DateTime.h"

// How long something still takes, as the player reads it. Nothing is shown below 0.
namespace engine {

// "01:02:03:04", "02:03:04", "03:04" or "04": from the largest part that is not 0. Below ten seconds they are
// rounded, so that a count-down ends when its text does.
std::string TimeSpanToString(TimeSpan duration);
std::string SecondsToString(std::int64_t seconds);

// Minutes and seconds only: "2:05", "60:00".
std::string TimeLeftFormat(int seconds);

}  // namespace engine
