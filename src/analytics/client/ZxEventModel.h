#pragma once

#include <cstdint>
#include <optional>
#include <string>

#include "engine/describe/Value.h"

namespace analytics::client {

// What an event says besides its key. Keeps its order; Add refuses a key that is there already.
using SegmentModel = engine::describe::Value::Map;

// "rank=3;map=Dunes"
std::string ToText(const SegmentModel& segmentation);

// Something that happened, as the server reads it.
struct ZxEventModel {
  static constexpr std::string_view ViewEvent = "[CLY]_view";
  static constexpr std::string_view ViewActionEvent = "[CLY]_action";
  static constexpr std::string_view ActionEvent = "[CLY]_action";
  static constexpr std::string_view StarRatingEvent = "[CLY]_star_rating";
  static constexpr std::string_view PushActionEvent = "[CLY]_push_action";

  std::string Key;
  std::optional<int> Count = 1;
  std::optional<double> Sum;
  std::optional<double> Duration;  // seconds
  std::optional<SegmentModel> Segmentation;

  // Filled in when the event is recorded.
  std::int64_t Timestamp = 0;  // Unix milliseconds
  double Timezone = 0;         // milliseconds ahead of UTC, without daylight saving
  std::string AppVersion;

  bool IsView() const { return Key == ViewEvent; }
  std::string ToText() const;  // "Key: game_start, Count: 1, ..."
  bool operator==(const ZxEventModel&) const = default;
};
MARKS(ZxEventModel, {.Of = "Key", .Key = "key"}, {.Of = "Count", .Key = "count"}, {.Of = "Sum", .Key = "sum"},
      {.Of = "Duration", .Key = "dur"}, {.Of = "Segmentation", .Key = "seg"},
      {.Of = "Timestamp", .Key = "ts"}, {.Of = "Timezone", .Key = "tz"}, {.Of = "AppVersion", .Key = "appv"})
DESCRIBE(ZxEventModel, Key, Count, Sum, Duration, Segmentation, Timestamp, Timezone, AppVersion)

}  // namespace analytics::client
