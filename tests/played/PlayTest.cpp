/*
 * Plays one session from the takeoff to the climb back on deck, each step starting from the place
 * and view that the step before it left.
 */
#include "played/PlayedGame.h"

namespace app {
namespace {

using engine::Vector3;

struct PlayTest : PlayedGame {};

TEST_F(PlayTest, FliesLandsWalksOffTheDeckJumpsAndClimbsBack) {
  Wait(14);
  EXPECT_NEAR(At("FurnitureContainer").Y, 14, 0.2f);
  EXPECT_NEAR(At("Player").Y, 14.1f, 0.2f);
  Press(Key::F);
  Wait(7);
  EXPECT_NEAR(At("FurnitureContainer").Y, 0, 0.01f);
  EXPECT_LT(Distance(At("Player"), {0, 0.1f, -1.8f}), 0.05f);

  Hold(Key::S, 2);
  EXPECT_LT(Distance(At("Player"), {0, 0, -9.8f}), 0.3f);
  // Wait keeps the highest point so far, which is still that of the flight, so it is reset before
  // the jump.
  Highest = 0;
  Press(Key::Space);
  Wait(2);
  EXPECT_NEAR(Highest, 1.9f, 0.05f);

  // 900 of mouse travel turn the view by 90 degrees, so A, the step to the left, now leads along
  // +Z back to the balloon.
  MoveMouse({900, 0});
  EXPECT_NEAR(Game->World().Find("Camera")->Rotation().EulerAngles().Y, 90, 0.1f);
  Hold(Key::A, 2);
  EXPECT_LT(Distance(At("Player"), {0, 0.1f, -1.8f}), 0.3f);
}

}  // namespace
}  // namespace app
