#include "analytics/adapters/CountlyInitializer.h"

#include "engine/base/NumberText.h"

namespace analytics::adapters {
void RecordingCountly::RecordEventAsync(std::string_view key, const Segment& segmentation, bool isNumbered,
                                        std::optional<int> count, std::optional<double> sum,
                                        std::optional<double> duration) {
  const auto text = [](const auto& number) { return number ? engine::ToText(*number) : "none"; };
  Note("Event {0} {1}, numbered: {2}, count: {3}, sum: {4}, duration: {5}", key, client::ToText(segmentation),
       isNumbered, text(count), text(sum), text(duration));
}

std::string RecordingCountly::Joined(const Texts& values) {
  std::string joined;
  for (const std::string& value : values) joined += (joined.empty() ? "" : ",") + value;
  return joined;
}

void CountlyAdHandler::PublishEvent(core::EAdState state, Segment segment, std::optional<double> duration) {
  if (state == core::EAdState::Complete && *segment.Find("type") == "video")
    _client.Events().RecordEventAsync("ad.impression.vast", segment, true, 1, 0, duration);
}

void CountlyInitializer::Initialize() {
  Add<CountlyEventHandler>(_client, _tutorial);
  Add<CountlyUserPropertyUpdateHandler>(_client);
  Add<CountlyGameOverHandler>(_client);
  Add<CountlyAdHandler>(_client);
  Add<CountlyUpdateUsernameHandler>(_client);
  _dispatcher.Init();
}

}  // namespace analytics::adapters
