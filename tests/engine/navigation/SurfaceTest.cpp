/*
 * Checks the meshes that surfaces bake and the questions Navigation answers from them: paths,
 * nearest places and distances to the edge. Colliders and obstacles shape a mesh only when it is
 * built, and a build takes several frames, during which the old mesh goes on answering. Moving a
 * surface's object, changing its area or switching it off works without a new build.
 */
#include <gmock/gmock.h>

#include "engine/navigation/Desert.h"

namespace engine::navigation {
namespace {

struct SurfaceTest : testing::Test, Desert {};

TEST_F(SurfaceTest, WaysLeadAroundRocksWallsAndObstacles) {
  Rock({0, 0.5f, 0}, {2, 1, 2});
  Rock({0, 1, 5}, {6, 2, 0.1f});
  scene::Object& deck = Put("deck", {0, 0, -6});
  auto& obstacle =
      deck.Add<NavigationObstacle>(Navigation, NavigationObstacleSettings{{{0, 1, 0}, {4, 5, 2}}});
  NavigationSurface& surface = Surface();
  // The straight way is 10 m, so whatever is longer is a detour. No path at all gives 0 and fails
  // the checks as well.
  const auto way = [&](float z) { return LengthOf(Navigation.FindPath({-5, 0, z}, {5, 0, z})); };
  EXPECT_NEAR(way(2.8f), 10, 0.1f);
  // With 0.8 m of clearance the way passes 1.8 m beside the middle: twice the root of 4² + 1.8²,
  // plus 2 m along the rock, is about 10.8 m.
  EXPECT_NEAR(way(0), 10.7f, 0.3f);
  EXPECT_GT(way(5), 10.2f);
  EXPECT_GT(way(-6), 10.4f);

  obstacle.SetBox({{0, 1, 0}, {1, 5, 1}});
  deck.SetPosition({0, 0, 9});
  // The obstacle is smaller and elsewhere by now, but nothing has been built since.
  EXPECT_GT(way(-6), 10.4f);
  Frame();
  surface.Build();
  for (int i = 0; i < NavigationSurface::FramesToBake; ++i) {
    EXPECT_GT(way(-6), 10.4f) << "the old mesh serves until then";
    Frame();
  }
  EXPECT_NEAR(way(-6), 10, 0.1f);
  EXPECT_GT(way(9), 10.2f);
}

TEST_F(SurfaceTest, KnowsTheNearestPlaceAndTheEdge) {
  Surface({13, 0, 0}, "Zone2", 10);
  // Only one surface gets its mesh in a frame, so the second has to wait for the next.
  Frame();
  Surface({}, "Zone1", 10);  // walkable up to 4.2 m from the middle
  struct Case {
    float X;
    bool IsNear;
    float Edge;
  };
  for (const auto& [x, isNear, edge] :
       {Case{0, true, 4.2f}, {4.15f, true, 0.05f}, {4.5f, true, 0.3f}, {5, false, 0.8f}}) {
    const auto nearest = Navigation.Nearest({x, 0, 0}, 0.5f);
    EXPECT_EQ(nearest.has_value(), isNear) << x;
    // Where nothing is near, the fallback makes this check hold. At x = 5 the edge is 0.8 m away,
    // beyond the 0.5 m searched, while DistanceToEdge still answers.
    EXPECT_LT(Distance(nearest.value_or(Vector3{4.2f, 0, 0}), {std::min(x, 4.2f), 0, 0}), 0.03f) << x;
    EXPECT_NEAR(Navigation.DistanceToEdge({x, 0, 0}).value(), edge, 0.03f) << x;
  }
  EXPECT_FALSE(Navigation.DistanceToEdge({}, MaskOf(3)));
}

TEST_F(SurfaceTest, TwentyFiveAreasLiveSideBySide) {
  std::vector<NavigationSurface*> surfaces;
  for (int i = 1; i <= 25; ++i) {
    const std::string name = "Zone" + std::to_string(i);
    ASSERT_LT(Navigation.Areas().Find(name), 32);
    // The surfaces are 24 m wide but only 6 m apart, so they overlap and only the area mask can
    // tell them apart.
    surfaces.push_back(&Surface({i * 6.0f, 0, 0}, name));
    EXPECT_EQ(surfaces.back()->Mesh() != nullptr, i == 1);  // one in each frame
  }
  RunFor(1);
  for (int i = 1; i <= 25; ++i) {
    const AreaMask area = MaskOf(Navigation.Areas().Find("Zone" + std::to_string(i)));
    EXPECT_TRUE(Navigation.Nearest({i * 6.0f, 0, 0}, 0.1f, area)) << i;
    // 13 m is just past this surface's half width of 12 m. Neighbours may reach there, but their
    // areas are not in the mask.
    EXPECT_FALSE(Navigation.Nearest({i * 6.0f + 13, 0, 0}, 0.1f, area)) << i;
  }
  surfaces[0]->SetArea(25);
  EXPECT_FALSE(Navigation.Nearest({6, 0, 0}, 0.1f, MaskOf(1)));
  surfaces[24]->SetEnabled(false);
  // The first surface alone now answers for area 25, without a new build.
  EXPECT_TRUE(Navigation.Nearest({6, 0, 0}, 0.1f, MaskOf(25)));
}

TEST_F(SurfaceTest, TravelsWithItsObject) {
  Rock({3, 0.5f, 0}, {2, 1, 2});
  scene::Object& object = Surface().Owner();
  EXPECT_FALSE(Navigation.Nearest({3, 0, 0}, 0.5f));
  object.SetPosition({0, 0, 50});
  object.SetRotation(Quaternion::Euler(0, 90, 0));
  EXPECT_FALSE(Navigation.Nearest({3, 0, 0}, 0.5f));
  EXPECT_TRUE(Navigation.Nearest({3, 0, 50}, 0.1f));
  // The turn takes local x = 3 to z = -3, so the hole the rock left in the mesh is now at z = 47,
  // though the rock itself has not moved.
  EXPECT_FALSE(Navigation.Nearest({0, 0, 47}, 0.5f));
  EXPECT_GT(LengthOf(Navigation.FindPath({0, 0, 42}, {0, 0, 52})), 10.2f);
}

TEST_F(SurfaceTest, AtANewPlaceTheOldGroundServesUntilTheNewOneIsBaked) {
  NavigationSurface& surface = Surface({}, "Zone1", 10);
  Frame();
  surface.Owner().SetPosition({30, 0, 0});
  surface.Build();
  surface.Owner().SetPosition({60, 0, 0});
  surface.Build();  // waits for the first one
  // Nothing has been baked at the first check, one build is done at the second and both at the
  // third. The wide search always finds some mesh, so the distance tells which one.
  for (const float x : {0.0f, 30.0f, 60.0f}) {
    EXPECT_LT(Distance(Navigation.Nearest({x, 0, 0}, 100).value(), {x, 0, 0}), 0.05f) << x;
    for (int i = 0; i < NavigationSurface::FramesToBake; ++i) Frame();
  }
}

TEST_F(SurfaceTest, FollowsSlopesAndLeavesOutSteepOnes) {
  // Over 6 m of length, 2 m of height make a slope of 18 degrees and 8 m one of 53.
  for (const auto& [x, height] : {std::pair{-6.0f, 2.0f}, {6.0f, 8.0f}}) {
    scene::Object& dune = Put("dune", {x, height / 2, 0});
    dune.SetLayer(World.Layers().Find("Ground"));
    dune.Add<physics::RampCollider>(Physics, physics::RampColliderSettings{.Size = {8, height, 6}});
  }
  Surface();
  const auto gentle = Navigation.Nearest({-6, 1, 0}, 0.5f);
  ASSERT_TRUE(gentle);
  EXPECT_NEAR(gentle->Y, 1, 0.1f);
  EXPECT_FALSE(Navigation.Nearest({6, 4, 0}, 0.5f));
}

TEST_F(SurfaceTest, LeadsOverADuneThatIsTheTopOfABall) {
  // The top is at -8.3 + 9.7 = 1.4 m. The ball leaves the sand about 5 m from the middle at some
  // 31 degrees, its steepest part above ground.
  scene::Object& dune = Put("dune", {0, -8.3f, 0});
  dune.SetLayer(World.Layers().Find("Ground"));
  dune.Add<physics::SphereCollider>(Physics, physics::SphereColliderSettings{.Radius = 9.7f});
  Surface();
  EXPECT_LT(Distance(Navigation.FindPath({-8, 0, 0}, {8, 0, 0}).back(), {8, 0, 0}), 0.1f);
  const auto top = Navigation.Nearest({0, 1.4f, 0}, 0.5f);
  ASSERT_TRUE(top);
  EXPECT_NEAR(top->Y, 1.45f, 0.1f);
}

TEST_F(SurfaceTest, WithoutGroundThereIsNoWay) {
  EXPECT_EQ(Surface({0, 50, 0}).Mesh(), nullptr);
  EXPECT_TRUE(Navigation.FindPath({0, 50, 0}, {1, 50, 0}).empty());
  // The sand is within these 100 m, but without a mesh it does not count as a place.
  EXPECT_FALSE(Navigation.Nearest({0, 50, 0}, 100));
}

}  // namespace
}  // namespace engine::navigation
