/*
 * Drives the event, device and user-detail parts of one twin in turn and compares the whole log
 * with the lines expected, in order. An extra line, a missing one or a changed order fails the
 * test.
 */
#include "analytics/client/twin/ZxAnalyticsWrapper.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace analytics::client {
namespace {

TEST(ZxAnalyticsWrapper, OnlyWritesToTheLog) {
  std::vector<std::string> logged;
  const auto listening = engine::OnLog([&](const engine::LogLine& line) { logged.push_back(line.Text); });
  ZxAnalyticsWrapper twin;
  // The absent sum still has its label in the log, with nothing after it.
  twin.Events().RecordEventAsync("jump", SegmentModel{{"height", 2}, {"first", true}}, false, 1, std::nullopt,
                                 1.5);
  twin.Device().UpdateDeviceId("0123456789abcdef");
  // The id just given was written to the log, by its last four characters, but not kept.
  EXPECT_FALSE(twin.Device().DeviceId());
  twin.UserDetails().Set("Coins", 120);
  twin.ReportAll();
  EXPECT_THAT(logged,
              testing::ElementsAre(
                  "[EventZxServiceWrapper] RecordEventAsync, key: jump, segments: height=2;first=True, "
                  "count: 1, sum: , dur: 1.5",
                  "[DeviceIdZxServiceWrapper] UpdateDeviceId, device id: ...cdef",
                  "[UserDetailsZxServiceWrapper] Set, key: Coins, value: 120",
                  "[EventZxServiceWrapper] ReportAllRecordedViewEventsAsync",
                  "[EventZxServiceWrapper] ReportAllRecordedNonViewEventsAsync",
                  "[UserDetailsZxServiceWrapper] SaveAsync"));
}

}  // namespace
}  // namespace analytics::client
