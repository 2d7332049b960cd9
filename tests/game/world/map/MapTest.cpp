/*
 * Checks that a Map collects its walls and resettable objects from the scene tree, that
 * MatchManager refuses a map the settings lack, and that the point validator wants free space
 * around a point. Each test builds the little it needs and shares no state with the others. In the
 * map test the containers are named by links parsed while a scope on the map's own root object is
 * open.
 */
#include "core/settings/MatchSettings.h"
#include "game/world/map/Map.h"

#include <gmock/gmock.h>

#include "core/settings/DatabaseFile.h"
#include "core/settings/MapsBase.h"
#include "engine/base/Errors.h"
#include "engine/navigation/Desert.h"
#include "engine/scene/ScriptCatalog.h"
#include "game/world/map/NavMeshPointValidator.h"
#include "game/world/match/MatchManager.h"

namespace game::world {
namespace {

using engine::Vector3;

TEST(MapTest, KnowsItsWallsAndPutsThingsBack) {
  engine::scene::World world;
  engine::scene::Object& root = world.Create("Map");
  engine::scene::Object& walls = world.Create("Walls", &root);
  engine::scene::Object& props = world.Create("Props", &root);
  engine::scene::Object& wall = world.Create("Wall", &walls);
  // Has to come before the behaviour and the map are added, as this is the place that Reset is
  // expected to restore.
  wall.SetPosition({1, 0, 0});
  wall.Add<engine::physics::RigidBody>(engine::physics::RigidBodySettings{.Mass = 40});
  wall.Add<ResetableBehaviour>();
  world.Create("Barrel", &props).Add<ResetableBehaviour>();

  auto map = std::make_unique<Map>();
  const engine::scene::LinkScope scope(root);
  map->WallsContainer = *engine::scene::Link<engine::scene::Object>::Parse("Walls");
  map->PropsContainer = *engine::scene::Link<engine::scene::Object>::Parse("Props");
  const Map& added = root.Add(std::move(map));
  ASSERT_EQ(added.Walls.size(), 1u);
  EXPECT_EQ(added.Walls[0].Mass, 40);
  EXPECT_EQ(added.Walls[0].Object, &wall);

  wall.SetPosition({7, 7, 7});
  EXPECT_EQ(added.GetResetables().size(), 2u);
  for (ecs::IResetable* thing : added.GetResetables()) thing->Reset();
  EXPECT_EQ(wall.Position(), (Vector3{1, 0, 0}));
}

TEST(MatchManagerTest, ChoosesAMapThatExists) {
  core::settings::MapsBase maps;
  engine::describe::Faults faults;
  core::settings::ReadDatabase(maps, core::settings::FileOf<core::settings::MapsBase>(), faults);
  core::settings::MatchSettings match;
  MatchManager manager(match, maps);
  manager.StartTutorialMatch();
  EXPECT_EQ(match.MapName, "Default");
  EXPECT_EQ(match.MapSettings, &maps.Get("Default"));
  // The refused name leaves the earlier choice standing, so the match still points to a map that
  // exists.
  EXPECT_THROW(manager.StartMatch("Moon"), engine::Error);
  EXPECT_EQ(match.MapName, "Default");
}

struct PointValidatorTest : testing::Test, engine::navigation::Desert {};

TEST_F(PointValidatorTest, WantsRoomToStand) {
  Surface({}, "Zone1", 10);  // walkable up to 4.2 m from the middle
  NavMeshPointValidator validator(Navigation, {});
  EXPECT_TRUE(validator.Validate({1, 0, 0}));
  // Inside the walkable 4.2 m, but only 0.05 m from its edge, which is too little room; 5 lies
  // outside altogether.
  EXPECT_FALSE(validator.Validate({4.15f, 0, 0}));
  EXPECT_FALSE(validator.Validate({5, 0, 0}));
  // The point that passed above fails here, because the mask admits area 5 alone and the surface
  // is not in it.
  EXPECT_FALSE(NavMeshPointValidator(Navigation, {.NavMeshAreaMask = 1 << 5}).Validate({1, 0, 0}));
}

}  // namespace
}  // namespace game::world
