#include "analytics/client/IZxAnalytics.h"

#include <gtest/gtest.h>

#include "engine/describe/Json.h"

namespace analytics::client {
namespace {

TEST(ZxEventModel, WritesWhatIsPresentAndNothingElse) {
  const ZxEventModel bare{.Key = "jump", .Timestamp = 5, .AppVersion = "1.2"};
  EXPECT_EQ(ToJson(bare, engine::describe::Wire), R"({"key":"jump","count":1,"ts":5,"tz":0,"appv":"1.2"})");

  const ZxEventModel full{.Key = "jump",
                          .Count = 2,
                          .Sum = 0,
                          .Duration = 1.5,
                          .Segmentation = SegmentModel{{"z", std::int64_t{1}}, {"a", true}},
                          .AppVersion = "1.2"};
  const std::string json = ToJson(full, engine::describe::Wire);
  EXPECT_EQ(
      json,
      R"({"key":"jump","count":2,"sum":0,"dur":1.5,"seg":{"z":1,"a":true},"ts":0,"tz":0,"appv":"1.2"})");
  EXPECT_EQ(engine::describe::FromJson<ZxEventModel>(json), full);
  EXPECT_EQ(full.ToText(),
            "Key: jump, Count: 2, Sum: 0, Duration: 1.5, Segmentation: z=1;a=True, Timestamp: 0, "
            "Timezone: 0, AppVersion: 1.2");
}

}  // namespace
}  // namespace analytics::client
