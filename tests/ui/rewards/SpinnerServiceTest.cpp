/*
 * Tests how a spinner record is stored and when the player may spin for free. Small fakes take the
 * place of the clock, the storage, the prizes and the random numbers, so a test moves time by
 * setting a field and nothing depends on chance or on the real date. The second test is one story:
 * its steps share a record and a clock, so their order matters.
 */
#include <gtest/gtest.h>

#include "engine/base/Text.h"
#include "engine/describe/Json.h"
#include "ui/rewards/SpinnerService.h"

namespace ui::rewards {
namespace {

using engine::DateTime;
using engine::TimeSpan;

TEST(SpinnerVo, IsStoredWithTheDateAsOneNumber) {
  SpinnerVo spinner = *DefaultSpinnerVoFactory().Create();
  // 18000000000 ticks of 100 nanoseconds are 1800 seconds, the 30 minutes that the second test
  // waits.
  EXPECT_EQ(engine::describe::ToJson(spinner), R"({"_lastSpinUtcTime":-1,"_freeSpinThreshold":18000000000})");
  const DateTime time = *DateTime::ParseIso("2026-03-07T14:05:09Z");
  spinner.SetLastSpinUtcTime(time);
  // The stored number has bit 62 set on top of the tick count, and the getter must still give back
  // an equal time.
  EXPECT_EQ(spinner._lastSpinUtcTime, 639084891090000000 + 4611686018427387904);
  EXPECT_EQ(spinner.LastSpinUtcTime(), time);
}

struct Calendar : core::IDateTimeService {
  DateTime Time = *DateTime::ParseIso("2026-03-07T14:00:00Z");
  DateTime UtcNow() const override { return Time; }
  engine::LocalTime Now() const override { return {}; }
};
struct Drawer : core::IDao<SpinnerVo> {
  std::optional<SpinnerVo> Kept;
  void Save(SpinnerVo& record) override { Kept = record; }
  // Each load makes a new copy, so a change to a loaded record does not reach Kept without a Save.
  std::unique_ptr<SpinnerVo> Load() override { return Kept ? std::make_unique<SpinnerVo>(*Kept) : nullptr; }
  void Remove() override { Kept.reset(); }
};
struct Prizes : core::settings::ISpinnerRewards {
  std::vector<ecs::RewardVo> Rewards;
  const std::vector<ecs::RewardVo>& AllRewards() const override { return Rewards; }
};
struct First : core::IRandomProvider {
  float Value() override { return 0; }
  int Range(int min, int) override { return min; }
  float Range(float min, float) override { return min; }
  engine::Vector2 GetNormalizedVector2() override { return {}; }
};

TEST(SpinnerService, LetsThePlayerWaitForTheNextFreeSpin) {
  Calendar calendar;
  Drawer drawer;
  Prizes prizes;
  First first;
  SpinnerService service(drawer, prizes, calendar, first);
  EXPECT_TRUE(service.CanFreeSpin()) << "before the first start has made a record";
  EXPECT_EQ(service.GetSpinner(), nullptr);
  service.Save(DefaultSpinnerVoFactory().Create());
  EXPECT_TRUE(service.CanFreeSpin());
  service.GetSpinner()->SetLastSpinUtcTime(calendar.Time);
  service.StoreSpinner();
  calendar.Time = calendar.Time + TimeSpan::FromMinutes(29);
  // 29 of the 30 minutes have gone by.
  EXPECT_EQ(service.IntervalToNextFreeSpin(), TimeSpan::FromMinutes(1));
  calendar.Time = calendar.Time + TimeSpan::FromMinutes(1);
  EXPECT_TRUE(service.CanFreeSpin());
  // Now lies a year before the stored spin; counting on from that spin would keep the player
  // waiting for more than a year.
  calendar.Time = *DateTime::ParseIso("2025-03-07T14:00:00Z");
  EXPECT_TRUE(service.CanFreeSpin()) << "the clock was a year ahead";
  EXPECT_THROW(service.Spin(), engine::Error) << "a wheel without prizes";
}

}  // namespace
}  // namespace ui::rewards
