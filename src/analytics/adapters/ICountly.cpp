/*
 * Writes the fullest event call down as one line of text, and joins lists of values for the calls
 * that take them.
 */
#include "analytics/adapters/ICountly.h"

#include "analytics/client/ZxEventModel.h"
#include "engine/base/NumberText.h"

namespace analytics::adapters {

void RecordingCountly::RecordEventAsync(std::string_view key,
                                        const engine::describe::Value::Map& segmentation, bool isNumbered,
                                        std::optional<int> count, std::optional<double> sum,
                                        std::optional<double> duration) {
  // An absent number reads "none", which keeps it apart from a 0 that was really passed.
  const auto text = [](const auto& number) { return number ? engine::ToText(*number) : "none"; };
  Note("Event {0} {1}, numbered: {2}, count: {3}, sum: {4}, duration: {5}", key, client::ToText(segmentation),
       isNumbered, text(count), text(sum), text(duration));
}

std::string RecordingCountly::Joined(const Texts& values) {
  std::string joined;
  // The comma goes before a value once something is joined: "a" and "b" give "a,b". No values give
  // an empty text.
  for (const std::string& value : values) joined += (joined.empty() ? "" : ",") + value;
  return joined;
}

}  // namespace analytics::adapters
