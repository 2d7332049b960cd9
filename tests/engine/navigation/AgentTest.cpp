/*
 * Drives navigation agents over a baked surface and checks where they end up, how fast they go and
 * which way they look. A test typically lays out the scene, has the surface baked, places agents,
 * gives them destinations and lets frames of a thirtieth of a second pass. Rocks and obstacles
 * have to stand before Surface() bakes, since the mesh keeps what it found then.
 */
#include <gmock/gmock.h>

#include "engine/navigation/Desert.h"

namespace engine::navigation {
namespace {

struct AgentTest : testing::Test, Desert {};

TEST_F(AgentTest, AnswersFromTheFirstFrameOn) {
  NavigationAgent& beetle = Agent({0, 0, 2});
  EXPECT_FALSE(beetle.IsOnSurface());
  EXPECT_FALSE(beetle.SetDestination({0, 0, 5}));
  EXPECT_EQ(beetle.RemainingDistance(), 0);
  Surface();
  EXPECT_TRUE(beetle.SetDestination({0, 0, 5}));
  EXPECT_NEAR(beetle.RemainingDistance(), 3, 0.02f);
  // The surface belongs to Zone1, which is area 1, so a mask of area 2 alone leaves the agent
  // without ground.
  beetle.SetAreas(MaskOf(2));
  EXPECT_FALSE(beetle.IsOnSurface());
}

TEST_F(AgentTest, WalksRoundARockAndLooksWhereItGoes) {
  scene::Object& rock = Rock({0, 0.5f, 0}, {4, 1, 1});
  Surface();
  NavigationAgent& beetle = Agent({0, 0, -4});
  ASSERT_TRUE(beetle.SetDestination({0, 0, 4}));
  float fastest = 0;
  for (int i = 0; i < 30 * 5; ++i) {
    Frame();
    const Vector3 at = beetle.Owner().Position(), velocity = beetle.Velocity();
    fastest = std::max(fastest, velocity.Length());
    // The rock is 1 m deep, so 0.9 m from its middle leaves at least 0.4 m between its long face
    // and the agent's centre.
    EXPECT_GT((at - rock.Position()).Flat().Length(), 0.9f);
    EXPECT_LT(Angle(beetle.Owner().Forward(), velocity), 60) << i;
  }
  EXPECT_NEAR(fastest, 3, 0.01f);
  EXPECT_LT(Distance(beetle.Owner().Position(), {0, 0, 4}), 0.1f);
  EXPECT_EQ(beetle.Velocity(), Vector3{});
  EXPECT_LT(beetle.RemainingDistance(), 0.1f);
}

TEST_F(AgentTest, WithoutSpeedItStandsAndIsNotPushed) {
  Surface();
  NavigationAgent& striking = Agent({0, 0, 0});
  striking.SetDestination({5, 0, 0});
  striking.SetSpeed(0);
  // Starts half a metre away with its goal on the far side, so its straight way leads through the
  // standing agent.
  Agent({0, 0, 0.5f}).SetDestination({0, 0, -5});
  const Quaternion before = striking.Owner().Rotation();
  RunFor(1);
  EXPECT_LT(striking.Owner().Position().Length(), 0.01f);
  EXPECT_EQ(Angle(striking.Owner().Rotation(), before), 0);
  // The destination set at the start still holds. At 3 m/s the 5 m take less than 2 of the 3
  // seconds.
  striking.SetSpeed(3);
  RunFor(3);
  EXPECT_GT(striking.Owner().Position().X, 4.8f);
}

TEST_F(AgentTest, GoesAsNearAsItCanAndFindsBackFromOffTheEdge) {
  Surface({}, "Zone1", 10);
  NavigationAgent& beetle = Agent({0, 0, 5});
  ASSERT_TRUE(beetle.SetDestination({9, 0, 0}));
  Frame();
  // The walkable part ends 4.2 m from the middle, so the agent starts 0.8 m outside. One frame at
  // 3 m/s is 0.1 m: it must walk back, not jump.
  EXPECT_LT(Distance(beetle.Owner().Position(), {0, 0, 5}), 0.11f);
  RunFor(5);
  EXPECT_LT(Distance(beetle.Owner().Position(), {4.2f, 0, 0}), 0.1f);
}

TEST_F(AgentTest, LeavesAnObstacleThatHasComeDownOnItAlsoWhenItWantsToStand) {
  Put("deck", {}).Add<NavigationObstacle>(Navigation, NavigationObstacleSettings{{{}, {10, 5, 10}}});
  Surface();
  // The box reaches 5 m to each side, so the agent stands inside it and has to walk out without
  // any destination.
  NavigationAgent& beetle = Agent({2, 0, 0});
  RunFor(2);
  EXPECT_GT(beetle.Owner().Position().X, 5.6f);
  EXPECT_EQ(beetle.Velocity(), Vector3{});
}

TEST_F(AgentTest, StopsOnThatSideOfARockWhichIsNearestToAPlaceInIt) {
  Rock({0, 0.5f, 5}, {4, 1, 4});
  Surface();
  NavigationAgent& beetle = Agent({-4, 0, 5});
  // The place lies 1 m behind the face at z = 3 but 1.5 m from the one at x = 2. The nearer face
  // decides, and 0.8 m of clearance gives z = 2.2.
  ASSERT_TRUE(beetle.SetDestination({0.5f, 0, 4}));
  RunFor(5);
  EXPECT_LT(Distance(beetle.Owner().Position(), {0.5f, 0, 2.2f}), 0.2f);
}

// The map slides under the balloon. What stands on it is moved piece by piece: first the surface, then the
// agents on it.
TEST_F(AgentTest, MovingGroundCarriesItAlong) {
  scene::Object& surface = Surface().Owner();
  NavigationAgent& walking = Agent({-3, 0, 0});
  NavigationAgent& standing = Agent({3, 0, 0});
  // This is 5 m/s, more than the agents' own 3 m/s, so they cannot keep up by walking. After 90
  // frames the ground has gone 15 m and the goal is at z = 21.
  const Vector3 slide = {0, 0, 5 / 30.0f};
  Vector3 goal = {-3, 0, 6}, slid;
  for (int i = 0; i < 90; ++i) {
    ASSERT_TRUE(walking.SetDestination(goal));
    Frame();
    surface.SetPosition(surface.Position() + slide);
    slid += slide;
    goal += slide;
    for (NavigationAgent* agent : {&walking, &standing}) {
      if (agent->RemainingDistance() > 0.001f)
        agent->Move(slide);
      else
        agent->Warp(agent->Owner().Position() + slide);
    }
  }
  EXPECT_LT(Distance(walking.Owner().Position(), goal), 0.25f);
  EXPECT_LT(Distance(standing.Owner().Position(), slid + Vector3{3, 0, 0}), 0.01f);
}

TEST_F(AgentTest, MovingGroundDoesNotPullItBackOntoTheSurface) {
  Surface({}, "Zone1", 10);
  NavigationAgent& strayed = Agent({5, 0, 0});
  strayed.SetDestination({});
  // The agent is 0.8 m off the walkable part. Move has to add exactly this step and not snap to
  // the edge.
  strayed.Move({0, 0, 0.2f});
  EXPECT_EQ(strayed.Owner().Position(), (Vector3{5, 0, 0.2f}));
}

TEST_F(AgentTest, FellowsGetPastEachOtherAndDoNotShareOnePlace) {
  Surface();
  NavigationAgent& a = Agent({0, 0, -4});
  NavigationAgent& b = Agent({0, 0, 4});
  a.SetDestination({0, 0, 4});
  b.SetDestination({0, 0, -4});
  RunFor(5);
  EXPECT_GT(a.Owner().Position().Z, 3.5f);
  EXPECT_LT(b.Owner().Position().Z, -3.5f);
  a.SetDestination({});
  b.SetDestination({});
  RunFor(4);
  EXPECT_GT(Distance(a.Owner().Position(), b.Owner().Position()), 0.5f);
  const Vector3 rest = a.Owner().Position();
  RunFor(1);
  EXPECT_LT(Distance(a.Owner().Position(), rest), 0.02f);
}

TEST_F(AgentTest, StopsWhenWarpedOrSwitchedOff) {
  Surface();
  NavigationAgent& beetle = Agent({});
  beetle.SetDestination({0, 0, 9});
  RunFor(1);
  beetle.Warp({0, -100, 0});
  Frame();
  EXPECT_EQ(beetle.Owner().Position(), (Vector3{0, -100, 0}));
  beetle.Warp({1, 0, 1});
  beetle.SetDestination({0, 0, 9});
  // Switched off before a frame has passed, so the destination just set must have no effect.
  beetle.SetEnabled(false);
  RunFor(1);
  EXPECT_EQ(beetle.Owner().Position(), (Vector3{1, 0, 1}));
}

TEST_F(AgentTest, AlikeWorldsGiveAlikeSteps) {
  const auto walk = [] {
    Desert desert;
    // Spreads the rocks without chance, so both runs get the same field: i = 2 gives x = -5.6 and
    // z = 0.
    for (int i = 0; i < 12; ++i) desert.Rock({i * 1.7f - 9, 0.5f, (i * 5) % 7 - 3.0f}, {1, 1, 0.7f});
    desert.Surface();
    std::vector<Vector3> places;
    std::vector<NavigationAgent*> beetles;
    for (int i = 0; i < 6; ++i) beetles.push_back(&desert.Agent({i - 3.0f, 0, -6}));
    // One goal for all six makes them crowd, so that evading each other is compared too.
    for (NavigationAgent* beetle : beetles) beetle->SetDestination({1, 0, 7});
    desert.RunFor(3);
    for (NavigationAgent* beetle : beetles) places.push_back(beetle->Owner().Position());
    return places;
  };
  EXPECT_EQ(walk(), walk());
}

}  // namespace
}  // namespace engine::navigation
