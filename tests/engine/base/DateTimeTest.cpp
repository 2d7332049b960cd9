/*
 * Checks dates against fixed texts and counts, mostly around a single moment. The texts are
 * written and read back in two forms, and impossible or incomplete ones must give no date instead
 * of a corrected one. The local time tests set the TZ variable themselves, so they don't depend on
 * the machine.
 */
#include "engine/base/DateTime.h"

#include <gtest/gtest.h>

#include <cstdlib>

#include "engine/base/LocalTime.h"

namespace engine {
namespace {

constexpr DateTime Moment = DateTime::FromUnixMilliseconds(1'772'892'309'000);  // 2026-03-07 14:05:09

TEST(DateTime, CountsTicksSinceTheYearOne) {
  EXPECT_EQ(DateTime::FromUnixMilliseconds(0).Ticks, 621'355'968'000'000'000);
  EXPECT_EQ(DateTime{}.ToText(), "01/01/0001 00:00:00");
  EXPECT_EQ(Moment.UnixSeconds(), 1'772'892'309);
  EXPECT_EQ((Moment + TimeSpan::FromSeconds(0.5)).UnixMilliseconds(), 1'772'892'309'500);
}

TEST(DateTime, IsWrittenMonthFirst) {
  EXPECT_EQ(Moment.ToText(), "03/07/2026 14:05:09");
  EXPECT_EQ(DateTime::Parse("03/07/2026 14:05:09"), Moment);
}

TEST(DateTime, IsWrittenForOtherMachines) {
  EXPECT_EQ(Moment.ToIsoText(), "2026-03-07T14:05:09Z");
  // A tick is 100 nanoseconds, so these make 0.125 seconds.
  const DateTime later = Moment + TimeSpan{1'250'000};
  EXPECT_EQ(later.ToIsoText(), "2026-03-07T14:05:09.125Z");
  EXPECT_EQ(DateTime::ParseIso(later.ToIsoText()), later);
}

TEST(DateTime, RefusesWhatIsNoDate) {
  // Missing zeros, a day that February lacks, hour 24 and a trailing blank are all refused.
  for (const char* text :
       {"", "3/7/2026 14:05:09", "02/30/2026 14:05:09", "03/07/2026 24:05:09", "03/07/2026 14:05:09 "})
    EXPECT_EQ(DateTime::Parse(text), std::nullopt) << text;
  for (const char* text :
       {"2026-03-07", "2026-03-07T14:05:09", "2026-13-07T14:05:09Z", "2026-03-07T14:05:09.5"})
    EXPECT_EQ(DateTime::ParseIso(text), std::nullopt) << text;
}

struct LocalTimeTest : testing::Test {
  // The variable belongs to the whole process and would reach the tests that follow.
  void TearDown() override { unsetenv("TZ"); }
};

TEST_F(LocalTimeTest, KnowsItsOffset) {
  // In this notation the sign is reversed: CET-1 is one hour ahead of UTC.
  setenv("TZ", "CET-1CEST,M3.5.0,M10.5.0/3", 1);
  const DateTime winter = Moment;
  // A hundred days later it is the middle of June, when summer time adds a second hour.
  const DateTime summer = Moment + TimeSpan::FromDays(100);
  EXPECT_EQ(LocalTime::At(winter).Shown.ToText(), "03/07/2026 15:05:09");
  EXPECT_EQ(LocalTime::At(summer).Offset, TimeSpan::FromHours(2));
  EXPECT_EQ(LocalTime::At(summer).Utc(), summer);
  EXPECT_EQ(ZoneOffset(), TimeSpan::FromHours(1));  // in summer too
}

}  // namespace
}  // namespace engine
