/*
 * Checks walking, jumping, climbing and falling against simple boxes and a ramp. A test builds its
 * ground, places the player, sets the stick or the jump flag in the Input context and then
 * compares positions after some frames. The stick keeps its value until it is replaced, so it
 * still drives him during a later jump. Boxes are given by their centre and full size.
 */
#include "core/settings/InitialPlayerParametersBase.h"
#include "ecs/model/game/Velocity.h"
#include "game/world/PlayerWorld.h"

namespace game::world {
namespace {

using core::layers::Floor;
using engine::Vector2;
using engine::Vector3;

struct PlayerMoveTest : PlayerWorld {
  // Jumps and returns the greatest height.
  float Jump() {
    Input.isJump(true);
    const float from = At().Y;
    float height = 0;
    // The first two frames run even without a JumpTime, so that the jump has time to begin. A
    // hundred frames are the limit should it never end.
    for (int frame = 0; frame < 100 && (frame < 2 || Player().hasJumpTime()); ++frame) {
      RunFrame();
      height = std::max(height, At().Y - from);
    }
    return height;
  }
};

TEST_F(PlayerMoveTest, WalksWhereTheStickPointsSeenFromWhereHeLooks) {
  Sand();
  Begin({0, 0.2f, 0});
  Run(0.5f);
  struct Case {
    Vector2 Stick;
    float Yaw;
    Vector3 Way;  // in a second
  };
  // Full stick is 4 units a second and half stick is 2. At a yaw of 90, forward becomes +X and
  // right becomes -Z.
  for (const Case& one :
       {Case{{0, 1}, 0, {0, 0, 4}}, Case{{1, 0}, 0, {4, 0, 0}}, Case{{0, -0.5f}, 0, {0, 0, -2}},
        Case{{0, 1}, 90, {4, 0, 0}}, Case{{1, 0}, 90, {0, 0, -4}}, Case{{0, 0}, 45, {}}}) {
    Player().ReplaceRotation(engine::Quaternion::Euler(0, one.Yaw, 0));
    Input.ReplaceStick(one.Stick);
    // One frame passes before measuring, so that the new stick and rotation are in effect.
    RunFrame();
    const Vector3 from = At();
    Run(1);
    EXPECT_LT(Distance(At() - from, one.Way), 0.02f)
        << one.Stick.X << ", " << one.Stick.Y << " at " << one.Yaw;
    EXPECT_EQ(Player().velocity().Value, Vector3{}) << "the velocity lasts for one frame";
  }
}

TEST_F(PlayerMoveTest, JumpsNearlyTwoMetresHigh) {
  Sand();
  Begin({0, 0.2f, 0});
  Run(0.5f);
  EXPECT_NEAR(Jump(), 1.9f, 0.05f);
  EXPECT_NEAR(At().Y, 0, 0.02f);
  EXPECT_LT(At().Flat().Length(), 0.001f);

  Input.isJump(true);
  Run(0.3f);
  // The height is read before Jump runs, since declarators are initialised from left to right.
  // Jump measures from that height, so the sum is the peak above the ground.
  const float risen = At().Y, further = Jump();
  EXPECT_GT(risen, 0.2f);
  EXPECT_NEAR(risen + further, 1.9f, 0.05f) << "in the air there is nothing to jump from";
  Run(2);
  EXPECT_NEAR(At().Y, 0, 0.02f);
}

TEST_F(PlayerMoveTest, AJumpCarriesFartherThanWalking) {
  Sand();
  Begin({0, 0.2f, 0});
  Run(0.5f);
  Input.ReplaceStick(engine::Vector2{0, 1});
  RunFrame();
  const double begin = Clock.Time();
  const float from = At().Z;
  Jump();
  EXPECT_GT(At().Z - from, 4 * (Clock.Time() - begin) + 1);
}

TEST_F(PlayerMoveTest, ACeilingEndsTheJumpAndTheFallBeginsFromRest) {
  Sand();
  Box({0, 2.6f, 0}, {4, 0.2f, 4}, Floor);
  Begin({0, 0.2f, 0});
  Run(0.5f);
  // The underside of the ceiling is at 2.5, so a rise of 0.7 leaves about 1.8 for his body.
  EXPECT_NEAR(Jump(), 0.7f, 0.05f);
  const float top = At().Y;
  EXPECT_GT(top, 0.6f) << "the jump ends at the ceiling, not on the ground";
  RunFrame();
  EXPECT_NEAR(top - At().Y, 0.01f, 0.01f);
  Run(1);
  EXPECT_NEAR(At().Y, 0, 0.02f);
}

TEST_F(PlayerMoveTest, ClimbsAStepAndJumpsOntoABox) {
  Sand();
  Box({0, 0.2f, 2}, {4, 0.4f, 2});
  // Its top is at 1.6 and its near face at z = 5. The step before it is only 0.4 high and ends at
  // z = 3.
  Box({0, 0.8f, 15}, {4, 1.6f, 20});
  Begin({0, 0.2f, 0});
  Input.ReplaceStick(engine::Vector2{0, 1});
  Run(0.5f);
  EXPECT_NEAR(At().Y, 0.4f, 0.03f);
  Run(1.5f);
  EXPECT_NEAR(At().Y, 0, 0.03f);
  EXPECT_LT(At().Z, 4.8f) << "the box is too high for a step";
  EXPECT_GT(Jump(), 1.7);
  EXPECT_NEAR(At().Y, 1.6f, 0.03f);
}

TEST_F(PlayerMoveTest, TakesTheStairsToTheNextStoreyAndBack) {
  Sand();
  engine::scene::Object& stairs = World.Create("Stairs");
  stairs.SetPosition({0, 2, 3});
  // The ramp rises from 0 to 4 between z = 2 and z = 4, where the upper floor begins with its top
  // also at 4.
  stairs.Add<engine::physics::RampCollider>(Physics,
                                            engine::physics::RampColliderSettings{.Size = {1.8f, 4, 2}});
  Box({0, 3.9f, 7}, {6, 0.2f, 6}, Floor);
  Begin({0, 0.2f, 0});
  Input.ReplaceStick(engine::Vector2{0, 1});
  Run(2.2f);
  EXPECT_NEAR(At().Y, 4, 0.03f);
  EXPECT_GT(At().Z, 5);
  Input.ReplaceStick(engine::Vector2{0, -1});
  Run(2.2f);
  EXPECT_NEAR(At().Y, 0, 0.03f);
  EXPECT_LT(At().Z, 1);
}

TEST_F(PlayerMoveTest, FallsFasterAndFaster) {
  Sand();
  Begin({0, 8, 0});
  const float first = At().Y;
  RunFrame();
  const float second = At().Y;
  Run(0.5f);
  const float third = At().Y;
  RunFrame();
  EXPECT_LT(first - second, 0.05f);
  // Speed grows with time: after half a second one frame falls more than four times as far as the
  // first did.
  EXPECT_GT(third - At().Y, 4 * (first - second));
  EXPECT_GT(At().Y, 6) << "he is still in the air";
}

TEST_F(PlayerMoveTest, KnowsWhetherHeStandsOnOpenSand) {
  Sand();
  Box({0, 0, 0}, {6, 0.2f, 6}, Floor);
  Begin({0, 0.2f, 0});
  EXPECT_FALSE(Player().isOnGround()) << "the sand below the deck does not count";
  Put({0, 0.2f, 10});
  Run(0.1f);
  EXPECT_TRUE(Player().isOnGround());
  Put({0, 30, 10});
  Run(0.1f);
  EXPECT_FALSE(Player().isOnGround());
}

TEST_F(PlayerMoveTest, WaitsUntilHeIsInTheScene) {
  SmallWorld::Begin();
  ecs::GameEntity& player = game::CreatePlayer(Game, Uids, {0, 5, 0}, 0, 0,
                                               Settings().Get<core::settings::InitialPlayerParametersBase>());
  // Until the player is instantiated neither gravity nor the stick may move him.
  player.isInstantiate(false);
  Run(0.2f);
  EXPECT_EQ(At(), (Vector3{0, 5, 0}));
  EXPECT_FALSE(Game.isPlayerStartMove());
  player.isInstantiate(true);
  Run(0.2f);
  EXPECT_LT(At().Y, 5);
  EXPECT_FALSE(Game.isPlayerStartMove()) << "he has only fallen";
  Input.ReplaceStick(engine::Vector2{0, 1});
  Run(0.1f);
  EXPECT_TRUE(Game.isPlayerStartMove());
}

}  // namespace
}  // namespace game::world
