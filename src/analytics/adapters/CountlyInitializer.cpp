/*
 * Records completed videos for Countly and sets up its handlers. No window signals are registered,
 * as none of the handlers added here deals with windows.
 */
#include "analytics/adapters/CountlyInitializer.h"

namespace analytics::adapters {

// State and type must both fit: a video that has merely started is dropped, and so is a completed
// advert of another type.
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
