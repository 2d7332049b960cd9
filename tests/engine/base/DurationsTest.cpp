/*
 * Checks how lengths of time are written, once with hours and days and once with minutes that
 * count on.
 */
#include "engine/base/Durations.h"

#include <gtest/gtest.h>

namespace engine {
namespace {

TEST(Durations, StartWithTheLargestPart) {
  // 93784 seconds are one day, 2 hours, 3 minutes and 4 seconds; larger parts that are zero are
  // left out. The short times differ in rounding: 9.6 goes up to 10 and 2.5 to the even 2, while
  // 10.9 and 59.9 are cut off. Negative times show as zero.
  const std::pair<double, const char*> cases[] = {{93784, "01:02:03:04"},
                                                  {86400, "01:00:00:00"},
                                                  {3605, "01:00:05"},
                                                  {60, "01:00"},
                                                  {59.9, "59"},
                                                  {45, "45"},
                                                  {10.9, "10"},
                                                  {9.6, "10"},
                                                  {9.4, "09"},
                                                  {2.5, "02"},
                                                  {7, "07"},
                                                  {0, "00"},
                                                  {-3, "00"},
                                                  {8640000, "100:00:00:00"}};
  for (const auto& [seconds, text] : cases)
    EXPECT_EQ(TimeSpanToString(TimeSpan::FromSeconds(seconds)), text) << seconds;
  EXPECT_EQ(SecondsToString(125), "02:05");
}

TEST(Durations, CountMinutesOnWithoutHours) {
  // The first part has no leading zero here, unlike in SecondsToString above.
  EXPECT_EQ(TimeLeftFormat(125), "2:05");
  EXPECT_EQ(TimeLeftFormat(3600), "60:00");
  EXPECT_EQ(TimeLeftFormat(-1), "0:00");
}

}  // namespace
}  // namespace engine
