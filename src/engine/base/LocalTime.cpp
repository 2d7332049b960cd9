/*
 * Converts between UTC and the device's zone through the C library, calling tzset first so that
 * the current zone setting counts.
 */
#include "engine/base/LocalTime.h"

#include <time.h>

namespace engine {

LocalTime LocalTime::At(DateTime utc) {
  tzset();
  const time_t seconds = utc.UnixSeconds();
  tm local{};
  localtime_r(&seconds, &local);
  const TimeSpan offset = TimeSpan::FromSeconds(std::int64_t{local.tm_gmtoff});
  return {utc + offset, offset};
}

TimeSpan ZoneOffset() {
  tzset();
  // timezone counts seconds west of UTC, hence the minus.
  return TimeSpan::FromSeconds(-std::int64_t{timezone});
}

}  // namespace engine
