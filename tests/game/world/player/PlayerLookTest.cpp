/*
 * Checks how the camera and the player's body turn: by a drag in the Input context, by a
 * PlayerLook action, and towards a target named by LookTo. The constructor lets the player settle
 * on the sand for half a second. Angles are read back from the camera in degrees from 0 to 360, so
 * looking up by 2 is read as 358.
 */
#include "ecs/model/action/LookTo.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/game/Offset.h"
#include "ecs/model/input/RotateVelocity.h"
#include "game/world/PlayerWorld.h"
#include "game/world/player/PlayerLookSystem.h"

namespace game::world {
namespace {

using engine::Quaternion;
using engine::Vector3;

struct PlayerLookTest : PlayerWorld {
  PlayerLookTest() {
    Sand();
    Begin({0, 0.2f, 0});
    Run(0.5f);
  }
  ecs::GameEntity& Camera() { return *Game.cameraEntity(); }
  Vector3 Eyes() { return Camera().rotation().Value.EulerAngles(); }
  void Look(float pitch, float yaw) {
    Action.CreateEntity().AddPlayerLook(Quaternion::Euler(pitch, yaw, 0));
    RunFrame();
  }
  void LookAt(Vector3 point) {
    ecs::GameEntity& target = game::CreateEnvironment(Game, Uids, "Stone", point, {});
    // There is one LookTo at a time, so a new target replaces the last. Its absence later tells
    // that the turn has ended.
    Action.ReplaceLookTo(target.uid().Value, Vector3{});
  }
};

TEST_F(PlayerLookTest, TheEyesAreWhereTheHeadIs) {
  Input.ReplaceStick(engine::Vector2{1, 0});
  Run(1);
  EXPECT_LT(Distance(Camera().position().Value, At() + Vector3{0, 1.6f, 0}), 0.001f);
}

TEST_F(PlayerLookTest, ADragOfTenPixelsTurnsByOneDegree) {
  Input.ReplaceRotateVelocity(Vector3{10, 0, -20});
  RunFrame();
  EXPECT_NEAR(Eyes().Y, 1, 0.001f);
  EXPECT_NEAR(Eyes().X, 358, 0.001f);
  RunFrame();
  EXPECT_NEAR(Eyes().Y, 1, 0.001f) << "without another drag he looks where he looked";
}

TEST_F(PlayerLookTest, ASuddenDragEndsAtHisFeetAndNotBehindHim) {
  // From a pitch of 60 these drags lead to 100, 150 and 360. The last looks level once wrapped, so
  // clamping the wrapped sum alone would not give 75.
  for (const float pixels : {400.0f, 900.0f, 3000.0f}) {
    Look(60, 30);
    Input.ReplaceRotateVelocity(Vector3{0, 0, pixels});
    RunFrame();
    EXPECT_NEAR(Eyes().X, 75, 0.01f);
    EXPECT_NEAR(Eyes().Y, 30, 0.01f);
  }
}

TEST_F(PlayerLookTest, TheBodyOnlyTurnsAboutItsFeet) {
  Look(85, 90);
  EXPECT_NEAR(Eyes().X, 75, 0.01f);
  // The pitch is left out of the body's direction, which stays level although the eyes look down.
  EXPECT_LT(Distance(Player().lookDirection().Value, Vector3::Right()), 0.001f);
  Look(300, 90);
  EXPECT_NEAR(Eyes().X, 300, 0.01f);

  Game.isPlayerDead(true);
  Look(0, 180);
  EXPECT_NEAR(Eyes().Y, 90, 0.01f);
  EXPECT_EQ(Action.Count(), 0) << "the dead man's wish is forgotten";
}

TEST_F(PlayerLookTest, AnglesEndAtTheLimitThatIsNearerAroundTheCircle) {
  struct Case {
    float Angle, Result;
  };
  // For 181 the limit 80 is 101 away and -80, which is 280, only 99, so -80 wins. At 180 both are
  // 100 away and the upper one is taken. Angles within the limits come back unchanged, 350 not as
  // -10.
  for (const Case& one : {Case{350, 350}, Case{80, 80}, Case{100, 80}, Case{179, 80}, Case{181, -80},
                          Case{180, 80}, Case{275, -80}, Case{-80, -80}, Case{0, 0}})
    EXPECT_EQ(PlayerLookSystem::ClampAngle(one.Angle, -80, 80), one.Result) << one.Angle;
}

TEST_F(PlayerLookTest, TurnsToATargetUntilHeFacesIt) {
  for (const Vector3 point :
       {Vector3{10, 1.6f, 0}, Vector3{-3, 0, -5}, Vector3{0, 1.6f, 20}, Vector3{0, 1, -20}}) {
    const Vector3 way = point - Camera().position().Value;
    LookAt(point);
    RunFrame();
    Run(2);
    EXPECT_FALSE(Action.hasLookTo());
    EXPECT_LT(Angle(Camera().rotation().Value * Vector3::Forward(), way), 0.5f) << point.X << ", " << point.Z;
  }
}

TEST_F(PlayerLookTest, HisOwnLookEndsTheTurnToATarget) {
  LookAt({10, 1.6f, 0});
  RunFrame();
  // One pixel is a tenth of a degree, too little to end the turn; the 20 pixels below are two
  // degrees and do end it.
  Input.ReplaceRotateVelocity(Vector3{1, 0, 1});
  RunFrame();
  EXPECT_TRUE(Action.hasLookTo()) << "his hand only lies on the mouse";
  Input.ReplaceRotateVelocity(Vector3{0, 0, 20});
  RunFrame();
  EXPECT_FALSE(Action.hasLookTo());
}

TEST_F(PlayerLookTest, StopsTurningWhenHeCanGetNoCloser) {
  // Nearly overhead: facing it would take a pitch of about 89 degrees, but the eyes stop at 75.
  LookAt({0.5f, 30, 0.5f});
  Run(2);
  EXPECT_FALSE(Action.hasLookTo());
  EXPECT_NEAR(Eyes().X, 360 - 75, 0.5f);

  LookAt({10, 1.6f, 0});
  RunFrame();
  Game.isPlayerDead(true);
  Run(0.1f);
  EXPECT_FALSE(Action.hasLookTo());
}

}  // namespace
}  // namespace game::world
