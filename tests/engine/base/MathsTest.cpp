/*
 * Checks the conventions that the engine's vectors, quaternions, number conversions and random
 * draws keep. Rotations are mostly judged by what they do to the axes, within a tolerance, since
 * floats come back rounded. Whole numbers and edge cases, such as a zero direction, are compared
 * exactly.
 */
#include <gtest/gtest.h>

#include "engine/base/Maths.h"
#include "engine/base/Quaternion.h"
#include "engine/base/Random.h"

namespace engine {
namespace {

void ExpectNear(Vector3 a, Vector3 b, float within = 0.0001f) {
  EXPECT_NEAR(a.X, b.X, within);
  EXPECT_NEAR(a.Y, b.Y, within);
  EXPECT_NEAR(a.Z, b.Z, within);
}

TEST(Rotation, YawTurnsForwardToTheRightAndPitchLooksDown) {
  ExpectNear(Quaternion::Euler(0, 90, 0) * Vector3::Forward(), Vector3::Right());
  ExpectNear(Quaternion::Euler(90, 0, 0) * Vector3::Forward(), -Vector3::Up());
  ExpectNear(Quaternion::Euler(0, 0, 90) * Vector3::Right(), Vector3::Up());
}

TEST(Rotation, EulerAnglesSurviveBeingReadAndWrittenBackAThousandTimes) {
  // The pitches 89 and 271 stop one degree short of straight down and straight up, where yaw and
  // roll could no longer be told apart.
  for (const Vector3 degrees : {Vector3{10, 20, 30}, {350, 200, 5}, {89, 45, 0}, {271, 359, 0}}) {
    Quaternion rotation = Quaternion::Euler(degrees);
    for (int i = 0; i < 1000; ++i) rotation = Quaternion::Euler(rotation.EulerAngles());
    ExpectNear(rotation.EulerAngles(), degrees, 0.05f);
  }
}

TEST(Rotation, LookRotationAimsForwardAndKeepsUp) {
  for (const Vector3 direction : {Vector3{1, 0, 0}, {-1, 2, 0.5f}, {0, 0, -1}, {0, 1, 0}, {0, -1, 0}}) {
    const Quaternion rotation = Quaternion::LookRotation(direction);
    ExpectNear(rotation * Vector3::Forward(), direction.Normalized());
    // For the last two directions, straight up and straight down, the turned up lies level. Its Y
    // is then about 0, and the limit leaves room for rounding.
    EXPECT_GE((rotation * Vector3::Up()).Y, -0.0001f);
  }
  EXPECT_EQ(Quaternion::LookRotation({}), Quaternion{});
}

TEST(Rotation, SlerpTakesTheShortWayAndHoldsTheFraction) {
  const Quaternion from = Quaternion::Euler(0, 350, 0), to = Quaternion::Euler(0, 30, 0);
  // From 350 to 30 the short way is 40 degrees through 0, so half of it ends at 350 + 20 - 360 =
  // 10.
  EXPECT_NEAR(Slerp(from, to, 0.5f).EulerAngles().Y, 10, 0.01f);
  EXPECT_NEAR(Angle(Slerp(from, to, 7), to), 0, 0.01f);
}

TEST(Angles, SignsFollowTheAxes) {
  EXPECT_NEAR(AngleAboutUp(Vector3::Forward(), Vector3::Right()), 90, 0.001f);
  EXPECT_NEAR(AngleInPlane({1, 0}, {0, 1}), 90, 0.001f);
  EXPECT_EQ(AngleAboutUp({}, Vector3::Right()), 0);
}

TEST(Numbers, RoundingAndConversionAreDefinedEverywhere) {
  // Halves go to the even neighbour: 0.5 to 0, 1.5 to 2.
  EXPECT_EQ(RoundToInt(0.5f), 0);
  EXPECT_EQ(RoundToInt(1.5f), 2);
  EXPECT_EQ(RoundToInt(-1.5f), -2);
  EXPECT_EQ(RoundToInt(2.4f), 2);
  EXPECT_EQ(ToInt(1e20f), 2147483647);
  EXPECT_EQ(ToInt(0.0f / 0.0f), 0);
  // When the limits are crossed, the upper one wins.
  EXPECT_EQ(Clamp(5, 8, 3), 3);
  EXPECT_EQ(WrappingAdd(2147483647, 1), -2147483647 - 1);
}

TEST(Chance, SameSeedSameDrawsAndBoundsHold) {
  Random a(7), b(7);
  bool lowest = false, highest = false;
  for (int i = 0; i < 2000; ++i) {
    // The upper bound is excluded, so the draws are -1, 0, 1 and 2.
    const int drawn = a.Range(-1, 3);
    EXPECT_EQ(drawn, b.Range(-1, 3));
    ASSERT_TRUE(drawn >= -1 && drawn < 3);
    lowest |= drawn == -1;
    highest |= drawn == 2;
  }
  EXPECT_TRUE(lowest && highest);
  EXPECT_EQ(a.Range(4, 4), 4);
}

}  // namespace
}  // namespace engine
