/*
 * Implements the services so that nearly every call ends as one line in the detail log, with its
 * arguments filled into a numbered pattern by Say. No call sends a request or begins a session,
 * and events and user properties are not collected. The exceptions to plain logging are the server
 * address and the location, which are kept as text. ReportAll runs through the same wrappers and
 * so shows up as several lines.
 */
#include "analytics/client/twin/ZxAnalyticsWrapper.h"

#include "engine/base/Format.h"
#include "engine/base/NumberText.h"
#include "engine/describe/Members.h"
#include "engine/device/Facts.h"

namespace analytics::client {
namespace {

using engine::device::EndOfId;

// Takes any number of arguments; {0} in the pattern stands for the first of them, {1} for the
// second.
template <class... Arguments>
void Say(std::string_view pattern, const Arguments&... arguments) {
  engine::LogDetail(engine::Format(pattern, arguments...));
}

// Lets an optional number go into a pattern: a count of 3 becomes its text, while a missing one
// leaves the place after "count: " blank. A 0 is still shown, so it can be told from a missing
// value.
template <class T>
std::string Text(const std::optional<T>& number) {
  return number ? engine::ToText(*number) : "";
}

}  // namespace

// The segments and the nonfatal flag have no names here because they are left out of the line.
void CrushReportsZxServiceWrapper::SendCrashReportAsync(std::string_view message, std::string_view stackTrace,
                                                        engine::LogType type, const SegmentModel*, bool) {
  Say("[CrushReportsZxServiceWrapper] Send crush report async, message: \n{0}\n{1}\n {2}", message,
      stackTrace, type);
}
void CrushReportsZxServiceWrapper::AddBreadcrumbs(std::string_view value) {
  Say("[CrushReportsZxServiceWrapper] Add breadcrumbs, value: {0}", value);
}

// Only the end of the id goes into the log, here and in the three methods below. Nothing is
// stored, so DeviceId stays empty afterwards.
void DeviceIdZxServiceWrapper::InitDeviceId(std::string_view deviceId) {
  Say("[DeviceIdZxServiceWrapper] init device id: {0}", EndOfId(deviceId));
}
// No session is ended here, as this class has none; the line only shows which of the two ways of
// changing the id was asked for.
void DeviceIdZxServiceWrapper::ChangeDeviceIdAndEndCurrentSessionAsync(std::string_view deviceId) {
  Say("[DeviceIdZxServiceWrapper] ChangeDeviceIdAndEndCurrentSessionAsync, device id: {0}",
      EndOfId(deviceId));
}
void DeviceIdZxServiceWrapper::ChangeDeviceIdAndMergeSessionDataAsync(std::string_view deviceId) {
  Say("[DeviceIdZxServiceWrapper] ChangeDeviceIdAndMergeSessionDataAsync, device id: {0}", EndOfId(deviceId));
}
void DeviceIdZxServiceWrapper::UpdateDeviceId(std::string_view newDeviceId) {
  Say("[DeviceIdZxServiceWrapper] UpdateDeviceId, device id: {0}", EndOfId(newDeviceId));
}

// The event logs itself through its own ToText. The flag for numbering within a session is
// ignored, since no numbers are given out.
void EventZxServiceWrapper::RecordEventAsync(ZxEventModel event, bool) {
  Say("[EventZxServiceWrapper] RecordEventAsync: {0}", event.ToText());
}
void EventZxServiceWrapper::RecordEventAsync(std::string_view key, bool) {
  Say("[EventZxServiceWrapper] RecordEventAsync, key: {0}", key);
}
// The optional values go through Text, so a call with a count of 2 and nothing else shows the
// count and leaves sum and dur blank.
void EventZxServiceWrapper::RecordEventAsync(std::string_view key, const SegmentModel& segmentation, bool,
                                             std::optional<int> count, std::optional<double> sum,
                                             std::optional<double> duration) {
  Say("[EventZxServiceWrapper] RecordEventAsync, key: {0}, segments: {1}, count: {2}, sum: {3}, dur: {4}",
      key, ToText(segmentation), Text(count), Text(sum), Text(duration));
}
// No events are held back here, so there is nothing to send and the line stands for the call
// alone.
void EventZxServiceWrapper::ReportAllRecordedViewEventsAsync() {
  Say("[EventZxServiceWrapper] ReportAllRecordedViewEventsAsync");
}
void EventZxServiceWrapper::ReportAllRecordedNonViewEventsAsync() {
  Say("[EventZxServiceWrapper] ReportAllRecordedNonViewEventsAsync");
}
// Only the number of events is logged, not their contents: a list of three gives "events: 3", an
// empty one "events: 0".
void EventZxServiceWrapper::ReportMultipleEventsAsync(std::vector<ZxEventModel> events) {
  Say("[EventZxServiceWrapper] ReportMultipleEventsAsync, events: {0}", events.size());
}
void EventZxServiceWrapper::ReportCustomEventAsync(std::string_view key, const SegmentModel* segmentation,
                                                   std::optional<int> count, std::optional<double> sum,
                                                   std::optional<double> duration) {
  // The segments come as a pointer that may be null; the check has to stay, since ToText is given
  // the object itself.
  Say("[EventZxServiceWrapper] ReportCustomEventAsync, key: {0}, segments: \n{1}\n, int: {2}, sum: {3}, dur: "
      "{4}",
      key, segmentation ? ToText(*segmentation) : "", Text(count), Text(sum), Text(duration));
}

// The address is kept for ServerUrl but left out of the log line.
void InitializationZxServiceWrapper::Begin(std::string_view serverUrl) {
  Say("[InitializationZxServiceWrapper] Begin");
  _serverUrl = serverUrl;
}
void InitializationZxServiceWrapper::SetDefaults(const ZxConfigModel& configModel, SessionZxService*) {
  // The whole configuration is turned into a described value and written out, so a field added to
  // its description also appears in the log. The session pointer is ignored, and no session
  // begins.
  Say("[InitializationZxServiceWrapper] SetDefaults, model: \n{0}",
      engine::describe::ToValue(configModel).ToText());
}
// Gives an empty text even after Begin; the address that was passed in comes from ServerUrl.
std::string InitializationZxServiceWrapper::GetBaseUrl() const {
  Say("[InitializationZxServiceWrapper] GetBaseUrl");
  return {};
}

// Makes no log line. The text goes into _location, a member inherited from
// OptionalParametersZxService.
void OptionalParametersZxServiceWrapper::SetLocation(double latitude, double longitude) {
  _location = engine::Format("latitude: {0}, longitude: {1}", latitude, longitude);
}
void OptionalParametersZxServiceWrapper::DisableLocation() {
  Say("[OptionalParametersZxServiceWrapper] DisableLocation");
}

// Loads nothing, so Configs is as empty after this call as before.
void RemoteConfigZxServiceWrapper::InitConfig() {
  Say("[RemoteConfigZxServiceWrapper] InitConfig");
}

// Shows each rating as it comes, even a 0 or a 6, which StarRatingZxService would drop before
// reporting.
void StarRatingZxServiceWrapper::ReportStarRatingAsync(std::string_view platform, std::string_view appVersion,
                                                       int rating) {
  Say("[StarRatingZxServiceWrapper] ReportStarRatingAsync, platform: {0}, appVersion: {1}, rating: {2}",
      platform, appVersion, rating);
}

// The changes below are logged at once and not gathered, so a save has no list to show.
void UserDetailsZxServiceWrapper::SaveAsync() {
  Say("[UserDetailsZxServiceWrapper] SaveAsync");
}
// A described value can hold several kinds of data, so it is turned into text before it goes into
// the pattern.
void UserDetailsZxServiceWrapper::Set(std::string_view key, engine::describe::Value value) {
  Say("[UserDetailsZxServiceWrapper] Set, key: {0}, value: {1}", key, value.ToText());
}
void UserDetailsZxServiceWrapper::SetOnce(std::string_view key, engine::describe::Value value) {
  Say("[UserDetailsZxServiceWrapper] SetOnce, key: {0}, value: {1}", key, value.ToText());
}
// Has no value to show; in UserDetailsZxService the same call stands for an increment by 1.
void UserDetailsZxServiceWrapper::Increment(std::string_view key) {
  Say("[UserDetailsZxServiceWrapper] Increment, key: {0}", key);
}
void UserDetailsZxServiceWrapper::IncrementBy(std::string_view key, std::int64_t value) {
  Say("[UserDetailsZxServiceWrapper] IncrementBy, key: {0}, value: {1}", key, value);
}
void UserDetailsZxServiceWrapper::Multiply(std::string_view key, std::int64_t value) {
  Say("[UserDetailsZxServiceWrapper] Multiply, key: {0}, value: {1}", key, value);
}
void UserDetailsZxServiceWrapper::Max(std::string_view key, std::int64_t value) {
  Say("[UserDetailsZxServiceWrapper] Max, key: {0}, value: {1}", key, value);
}
void UserDetailsZxServiceWrapper::Min(std::string_view key, std::int64_t value) {
  Say("[UserDetailsZxServiceWrapper] Min, key: {0}, value: {1}", key, value);
}

// The line reads ReportOpenViewAsync, and the one for closing ReportCloseViewAsync, which matters
// when searching the log. Empty names are logged too, whereas ViewZxService skips them.
void ViewZxServiceWrapper::RecordOpenViewAsync(std::string_view name, bool hasSessionBegunWithView) {
  Say("[ViewZxServiceWrapper] ReportOpenViewAsync, name: {0}, hasSessionBegunWithView: {1}", name,
      hasSessionBegunWithView);
}
// No opening times are kept, so the line gives no duration.
void ViewZxServiceWrapper::RecordCloseViewAsync(std::string_view name, bool hasSessionBegunWithView) {
  Say("[ViewZxServiceWrapper] ReportCloseViewAsync, name: {0}, hasSessionBegunWithView: {1}", name,
      hasSessionBegunWithView);
}

// The delta is logged with its sign, so a loss of 5 shows as -5; no balance is added up.
void BalanceZxServiceWrapper::RecordChangeVirtualCurrencyBalance(std::string_view virtualCurrency,
                                                                 std::int64_t delta, std::string_view source,
                                                                 std::string_view sourceArgument) {
  Say("[BalanceZxServiceWrapper] RecordChangeVirtualCurrencyBalance, virtualCurrency: {0}, delta: {1}, "
      "source: "
      "{2}, sourceArgument: {3}",
      virtualCurrency, delta, source, sourceArgument);
}

// Gives three lines, in this order. Unlike ZxAnalytics::ReportAll it also saves the user's
// properties.
void ZxAnalyticsWrapper::ReportAll() {
  _events.ReportAllRecordedViewEventsAsync();
  _events.ReportAllRecordedNonViewEventsAsync();
  _userDetails.SaveAsync();
}

}  // namespace analytics::client
