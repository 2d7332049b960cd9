/*
 * Checks how an Eye turns places into pixels and back, which rays it sends out and which balls it
 * sees. MakeEye gives a view of 200 by 100 pixels with 90 degrees from bottom to top, so the
 * expected numbers can be worked out by hand.
 */
#include "engine/render/Eye.h"

#include <gtest/gtest.h>

#include <cmath>

namespace engine::render {
namespace {

// One and a half metres up, looking along +x.
Eye MakeEye(float parallelHeight = 0) {
  Eye eye;
  eye.Place = Affine::At({0, 1.5f, 0}, Quaternion::Euler(0, 90, 0));
  eye.FieldOfView = 90;
  eye.ParallelHeight = parallelHeight;
  eye.Width = 200;
  eye.Height = 100;
  return eye;
}

void ExpectNear(Vector3 a, Vector3 b) {
  EXPECT_NEAR(a.X, b.X, 0.01f);
  EXPECT_NEAR(a.Y, b.Y, 0.01f);
  EXPECT_NEAR(a.Z, b.Z, 0.01f);
}

TEST(Eye, CountsPixelsFromTheBottomLeft) {
  const Eye eye = MakeEye();
  // Five metres ahead, half of the 90 degrees reaches 5 metres up, so 50 pixels stand for 5
  // metres. The third number is the depth.
  ExpectNear(eye.ToScreen({5, 1.5f, 0}), {100, 50, 5});
  // Looking along x, -z is on the right.
  ExpectNear(eye.ToScreen({5, 6.5f, -10}), {200, 100, 5});
  ExpectNear(eye.ToScreen({5, -3.5f, 10}), {0, 0, 5});
}

TEST(Eye, ShowsWhatIsBehindMirrored) {
  // The point is 5 behind, 5 to the right and 2.5 up, which gives 100 + 50 * 5 / -5 = 50 across
  // and 50 + 50 * 2.5 / -5 = 25 up.
  ExpectNear(MakeEye().ToScreen({-5, 4, -5}), {50, 25, -5});
  // At depth 0 the division has no answer, so the result must be huge but still finite.
  const float beside = std::abs(MakeEye().ToScreen({0, 1.5f, -5}).X);
  EXPECT_GT(beside, 1e5f);
  EXPECT_LT(beside, 1e9f);
}

TEST(Eye, FindsTheWayBack) {
  for (const float parallelHeight : {0.0f, 8.0f})
    for (const Vector3 point : {Vector3{3, 2, 1}, {9, -4, 2}, {0.5f, 1.5f, 0}}) {
      const Eye eye = MakeEye(parallelHeight);
      ExpectNear(eye.ToWorld(eye.ToScreen(point)), point);
    }
}

TEST(Eye, SendsRaysThroughTheView) {
  const Ray middle = MakeEye().Through({0.5f, 0.5f});
  ExpectNear(middle.Origin, {0, 1.5f, 0});
  ExpectNear(middle.Direction, {1, 0, 0});
  ExpectNear(MakeEye().Through({0.5f, 1}).Direction, Vector3{1, 1, 0}.Normalized());
  const Ray parallel = MakeEye(8).Through({1, 0});
  ExpectNear(parallel.Origin, {0, -2.5f, -8});
  ExpectNear(parallel.Direction, {1, 0, 0});
}

TEST(Eye, SeesWhatTouchesTheView) {
  const Eye eye = MakeEye();
  EXPECT_TRUE(eye.Sees({10, 1.5f, 0}, 0.1f));
  // The upper border is at 11.5 here. A centre 0.5 above it is 0.5 / 1.414 = 0.35 away from the
  // slanting plane, within 0.8; one 1.5 above it is 1.06 away.
  EXPECT_TRUE(eye.Sees({10, 12, 0}, 0.8f));
  EXPECT_FALSE(eye.Sees({10, 13, 0}, 0.8f));
  EXPECT_FALSE(eye.Sees({10, 1.5f, 22}, 0.8f));
  EXPECT_FALSE(eye.Sees({-2, 1.5f, 0}, 1.5f));
  EXPECT_TRUE(eye.Sees({-2, 1.5f, 0}, 2.5f));
  EXPECT_FALSE(eye.Sees({155, 1.5f, 0}, 4));
}

}  // namespace
}  // namespace engine::render
