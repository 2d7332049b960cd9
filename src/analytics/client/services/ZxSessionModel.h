#pragma once

#include <cstdint>
#include <optional>
#include <string>

#include "engine/describe/Describe.h"
#include "engine/device/Facts.h"

namespace analytics::client {

struct ZxMetricModel {
  std::string OS, OSVersion, Device, Resolution, AppVersion, Density, Locale;

  static ZxMetricModel Of(const engine::device::Facts& facts);
};
MARKS(ZxMetricModel, {.Of = "OS", .Key = "_os"}, {.Of = "OSVersion", .Key = "_os_version"},
      {.Of = "Device", .Key = "_device"}, {.Of = "Resolution", .Key = "_resolution"},
      {.Of = "AppVersion", .Key = "_app_version"}, {.Of = "Density", .Key = "_density"},
      {.Of = "Locale", .Key = "_locale"})
DESCRIBE(ZxMetricModel, OS, OSVersion, Device, Resolution, AppVersion, Density, Locale)

// The start of a session has all of these, its end no AndroidId, and a sign of life only the time.
struct ZxSessionModel {
  std::optional<std::string> AndroidId;
  std::int64_t Timestamp = 0;  // Unix milliseconds
  std::optional<ZxMetricModel> Metrics;
};
MARKS(ZxSessionModel, {.Of = "AndroidId", .Key = "aid"}, {.Of = "Timestamp", .Key = "ts"},
      {.Of = "Metrics", .Key = "metrics"})
DESCRIBE(ZxSessionModel, AndroidId, Timestamp, Metrics)

}  // namespace analytics::client
