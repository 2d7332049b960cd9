/*
 * Fills in what callers leave out of an event and passes it to the request queue. Recorded events
 * go there as events, which the queue may send together; the two Report functions that take events
 * build a finished "events" request themselves. Both ways pass through Complete, so time, zone and
 * program version are set alike.
 */
#include "analytics/client/services/EventZxService.h"

#include "engine/describe/Json.h"

namespace analytics::client {
namespace {

void AddSegment(ZxEventModel& event, std::string key, engine::describe::Value value) {
  // Segments that the caller gave are kept; a list is created only where there is none.
  if (!event.Segmentation) event.Segmentation.emplace();
  event.Segmentation->Add(std::move(key), std::move(value));
}

}  // namespace

void EventZxService::Complete(ZxEventModel& event) const {
  // Zero stands for a time not given; any other time is kept, so an event can be reported after it
  // happened.
  if (event.Timestamp == 0) event.Timestamp = _time.UtcNow().UnixMilliseconds();
  // From seconds to milliseconds: an offset of one hour is 3600 * 1000 = 3600000.
  event.Timezone = engine::ZoneOffset().TotalSeconds() * 1000;
  event.AppVersion = _appVersion;
  if (_config.EnableFirstAppLaunchSegment) AddSegment(event, "firstAppLaunch", _session.IsFirstLaunchApp());
}

void EventZxService::RecordEventAsync(ZxEventModel event, bool useNumberInSameSession) {
  // Must come before the count below, or an event that is never sent would use up a number.
  if (event.Key.empty()) return;
  Complete(event);
  // Only events that ask for a number are counted. If the first and third of three equal keys ask,
  // they get 1 and 2.
  if (useNumberInSameSession) AddSegment(event, "numberInSameSession", _numbers.Next(event.Key));
  _requests.Send(event);
}

void EventZxService::RecordEventAsync(std::string_view key, bool useNumberInSameSession) {
  RecordEventAsync(ZxEventModel{.Key = std::string(key)}, useNumberInSameSession);
}

void EventZxService::RecordEventAsync(std::string_view key, const SegmentModel& segmentation,
                                      bool useNumberInSameSession, std::optional<int> count,
                                      std::optional<double> sum, std::optional<double> duration) {
  // A count left out means that the event happened once, while sum and duration stay empty.
  RecordEventAsync(ZxEventModel{.Key = std::string(key),
                                .Count = count.value_or(1),
                                .Sum = sum,
                                .Duration = duration,
                                .Segmentation = segmentation},
                   useNumberInSameSession);
}

// The server takes this list as a text within the body.
void EventZxService::ReportMultipleEventsAsync(std::vector<ZxEventModel> events) {
  if (events.empty()) return;
  for (ZxEventModel& event : events) Complete(event);
  const SegmentModel body{{"events", ToJson(events, engine::describe::IndentedWire)}};
  _requests.Send(engine::web::Method::POST, "events", ToJson(body, engine::describe::Wire));
}

void EventZxService::ReportCustomEventAsync(std::string_view key, const SegmentModel* segmentation,
                                            std::optional<int> count, std::optional<double> sum,
                                            std::optional<double> duration) {
  if (key.empty()) return;
  ZxEventModel event{.Key = std::string(key), .Count = count.value_or(1), .Sum = sum, .Duration = duration};
  if (segmentation) event.Segmentation = *segmentation;
  Complete(event);
  // Wrapped in a vector because the body is a JSON array here, even for a single event.
  _requests.Send(engine::web::Method::POST, "events", ToJson(std::vector{event}, engine::describe::Wire));
}

}  // namespace analytics::client
