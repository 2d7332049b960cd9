/*
 * Cuts a duration into clock parts for display. Negative input is raised to 0 first, so no part
 * carries a minus sign.
 */
#include "engine/base/Durations.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Format.h"

namespace engine {

std::string TimeSpanToString(TimeSpan duration) {
  const TimeSpan d = std::max(duration, TimeSpan{});
  if (d.Days() > 0)
    return Format("{0:00}:{1:00}:{2:00}:{3:00}", d.Days(), d.Hours(), d.Minutes(), d.Seconds());
  if (d.Hours() > 0) return Format("{0:00}:{1:00}:{2:00}", d.Hours(), d.Minutes(), d.Seconds());
  if (d.Minutes() > 0) return Format("{0:00}:{1:00}", d.Minutes(), d.Seconds());
  // No minutes are left here. From 10 s on the fraction is dropped; below that it is rounded, so
  // 9.6 s shows "10" and 0.4 s shows "00".
  return Format("{0:00}", d.Seconds() >= 10 ? d.Seconds() : std::nearbyint(d.TotalSeconds()));
}

std::string SecondsToString(std::int64_t seconds) {
  return TimeSpanToString(TimeSpan::FromSeconds(seconds));
}

std::string TimeLeftFormat(int seconds) {
  const int left = std::max(seconds, 0);
  return Format("{0}:{1:00}", left / 60, left % 60);
}

}  // namespace engine
