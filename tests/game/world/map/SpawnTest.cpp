/*
 * Checks when and where the map brings new things: scenery, interest points, oases and creatures
 * in an area. Most tests start from SpawnTest, which silences all spawning, then switch on the one
 * kind they are about, call Begin and set the ground speed by hand. Ahead is toward negative Z,
 * and the ground carries things toward positive Z, so new ones appear at the far, negative end.
 * Oases go to a recording service instead of the real one. The last test plays the whole map twice
 * with one seed and compares every frame.
 */
#include <set>

#include "core/settings/BalloonSettingBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "engine/base/Log.h"
#include "game/world/map/MapWorld.h"
#include "game/world/map/OasisInitializeSystem.h"
#include "game/world/map/OasisSpawnSystem.h"
#include "game/world/map/ObjectSpawnerSystem.h"
#include "game/world/map/TileGrid.h"

namespace game::world {
namespace {

using engine::Vector3;

struct SpawnTest : MapWorld {
  SpawnTest() {
    // Everything is off by default: no things at the start and delays too long to run out within a
    // test. A test must make its own changes before Begin.
    Map.SpeedMultiplier = 0;
    Spawn.EnvironmentObjects = Spawn.InterestPointObjects = 0;
    SetDelays(1000);
  }
  void SetDelays(float seconds) {
    Spawn.MinEnvironmentDelay = Spawn.MaxEnvironmentDelay = Spawn.MinInterestPointDelay =
        Spawn.MaxInterestPointDelay = Spawn.MinOasisPointDelay = Spawn.MaxOasisPointDelay = seconds;
  }
  std::vector<ecs::GameEntity*> Things() { return Game.GetGroup(ecs::GameMatcher::Environment()).ToVector(); }
  // Runs frames until the group has grown and returns how many it took, or -1 after 1000 frames
  // without growth. It compares sizes only, so a thing that leaves in the same frame as another
  // comes would hide it.
  int FramesUntilNext() {
    const int before = Things().size();
    for (int frames = 1; frames <= 1000; ++frames) {
      RunFrame();
      if (static_cast<int>(Things().size()) > before) return frames;
    }
    return -1;
  }
};

TEST_F(SpawnTest, ANewGameBeginsWithThingsAllOverTheMap) {
  Spawn.EnvironmentObjects = 200;
  Begin();
  ASSERT_EQ(Things().size(), 200u);
  std::set<std::string> names;
  float least = 1000, most = -1000;
  for (const ecs::GameEntity* thing : Things()) {
    const Vector3 at = thing->position().Value;
    EXPECT_TRUE(Spawn.SpawnZone.Contains({at.X, at.Z}));
    EXPECT_GE(std::abs(at.X), 6) << "it would stick through the deck of a landing balloon";
    EXPECT_TRUE(thing->isOnGround() && thing->isInstantiate());
    EXPECT_EQ(thing->rotation().Value.X, 0);
    names.insert(thing->prefab().Value);
    least = std::min(least, at.Z);
    most = std::max(most, at.Z);
  }
  // With 200 things each of the five prefabs has to turn up at least once.
  EXPECT_EQ(names.size(), 5u);
  EXPECT_GT(most - least, 0.9f * Spawn.SpawnZone.Height);
}

TEST_F(SpawnTest, ASavedGameIsFullAlready) {
  Spawn.EnvironmentObjects = Spawn.InterestPointObjects = 9;
  // Has to be set before Begin, where the first things would otherwise be placed.
  Game.isLoaded(true);
  Begin();
  EXPECT_TRUE(Things().empty());
}

// A delay of 3 seconds is meant at full speed, and what is left over of it is forgotten.
TEST_F(SpawnTest, NewThingsComeByWayAndNotByTime) {
  // At 30 frames a second 2.99 s are 89.7 frames, so the thing comes in frame 90. At half the
  // speed it is 179.4, which makes 180.
  Spawn.MinEnvironmentDelay = Spawn.MaxEnvironmentDelay = 2.99f;
  Begin();
  // Nearly at rest, 1000 frames cover so little way that the delay does not run out.
  Match.ReplaceGroundSpeed(0.0009f);
  EXPECT_EQ(FramesUntilNext(), -1);
  Match.ReplaceGroundSpeed(5.0f);
  EXPECT_EQ(FramesUntilNext(), 90);
  EXPECT_EQ(FramesUntilNext(), 90);
  Match.ReplaceGroundSpeed(2.5f);
  EXPECT_EQ(FramesUntilNext(), 180);
}

TEST_F(SpawnTest, SceneryComesInAtTheFarEdge) {
  Sand().SetPosition({0, 1, -200});
  Spawn.MinEnvironmentDelay = Spawn.MaxEnvironmentDelay = 0.1f;
  Begin();
  Match.ReplaceGroundSpeed(5.0f);
  FramesUntilNext();
  const Vector3 at = Things().at(0)->position().Value;
  // The zone's Y is its smallest Z, the far edge. At speed 5 one frame moves the ground by 5 / 30
  // = 0.17, so 0.2 allows for one frame of travel.
  EXPECT_NEAR(at.Z, Spawn.SpawnZone.Y, 0.2);
  EXPECT_NEAR(at.Y, 2, 0.001);  // on the sand, not in it
}

TEST_F(SpawnTest, InterestPointsLeaveTheBalloonsWayFree) {
  // Nine columns of 10 m run from -4 to 4, and six rows begin at -3, which is why new points lie
  // 30 behind the ground's own position.
  Map.GroundTileXCount = 9;
  Map.GroundTileZCount = 6;
  Map.GroundTileSize = 10;
  Map.TileCenterOffset = 1;
  Map.MoveEnd.Z = 1000;
  Spawn.MinInterestPointDelay = Spawn.MaxInterestPointDelay = 0.1f;
  Begin();
  Match.ReplaceGroundSpeed(5.0f);
  std::set<int> columns;
  for (int i = 0; i < 60; ++i) {
    ASSERT_GT(FramesUntilNext(), 0);
    const ecs::GameEntity& latest = *Things().back();
    const float column = latest.position().Value.X / 10;
    columns.insert(static_cast<int>(column));
    // It has moved on with the ground since.
    EXPECT_NEAR(latest.position().Value.Z - Game.groundEntity()->position().Value.Z, -30, 0.2);
  }
  // The offset of 1 keeps columns -1 and 0 free for the balloon; all the others must occur among
  // the 60 points.
  EXPECT_THAT(columns, testing::ElementsAre(-4, -3, -2, 1, 2, 3, 4));
}

TEST_F(SpawnTest, AMapWithoutRoomBesideTheWayHasNoInterestPoints) {
  // Four columns run from -2 to 1, and an offset of 2 takes all of them for the way, so the 20
  // points asked for have no place.
  Map.GroundTileXCount = 4;
  Map.TileCenterOffset = 2;
  Spawn.InterestPointObjects = 20;
  Begin();
  EXPECT_TRUE(Things().empty());
}

// Stands in for the real service and only writes down where oases were asked for, tutorial ones
// and queued ones apart. No entity is made, so the modules are answered with null.
struct Oases : IOasisSpawnService {
  ecs::GameEntity* SpawnOasisByChance(Vector3) override { return nullptr; }
  void SpawnOasisByQueue(Vector3 position) override { Queued.push_back(position); }
  void SpawnTutorialOasis(Vector3 position) override { First.push_back(position); }
  ecs::GameEntity* TryAddOasisModule(ecs::Uid, const std::string&) override { return nullptr; }
  ecs::GameEntity* TryAddOasisModule(ecs::Uid, int, const std::string&) override { return nullptr; }
  ecs::GameEntity* TryAddOasisModuleToPlayerClosestPoint(ecs::Uid, const std::string&) override {
    return nullptr;
  }
  ecs::GameEntity* TryAddOasisModuleToClosestPoint(ecs::Uid, Vector3, const std::string&) override {
    return nullptr;
  }
  std::vector<Vector3> First, Queued;
};

struct NextOasisTest : SpawnTest {
  NextOasisTest() {
    Scene.Instance<IOasisSpawnService>(Service);
    Systems.Add<OasisInitializeSystem>();
    Systems.Add<OasisSpawnSystem>();
  }
  Oases Service;
};

TEST_F(NextOasisTest, TheSecondOasisLiesAheadToOneSide) {
  Spawn.OasisObjects = 8;  // as if there were eight starts
  Begin();
  EXPECT_THAT(Service.First, testing::Each(Vector3()));
  // Eight starts give the random choice of side enough tries for both to appear; the distance of
  // 240 is the same each time.
  std::set<float> sides;
  for (const Vector3 at : Service.Queued) {
    sides.insert(at.X);
    EXPECT_EQ(at.Z, -240);
  }
  EXPECT_THAT(sides, testing::ElementsAre(-20, 20));
}

TEST_F(NextOasisTest, LaterOnesComeOnTheFarthestTilesBesideTheWay) {
  Spawn.OasisObjects = 0;
  Spawn.MinOasisPointDelay = Spawn.MaxOasisPointDelay = 0.1f;
  Begin();
  RunFrame();
  Match.ReplaceGroundSpeed(5.0f);
  std::set<float> columns;
  for (int i = 0; i < 100; ++i) {
    // Read before the frame, because the new oasis is placed from where the ground stood then.
    // Read afterwards, it would be 0.17 farther on and miss the tolerance.
    const float ground = Game.groundEntity()->position().Value.Z;
    const std::size_t before = Service.Queued.size();
    RunFrame();
    if (Service.Queued.size() == before) continue;
    columns.insert(Service.Queued.back().X);
    EXPECT_NEAR(Service.Queued.back().Z, ground - 260, 0.001);
  }
  EXPECT_THAT(columns, testing::ElementsAre(-20, 20));
}

TEST_F(NextOasisTest, APauseDoesNotMoveTheNextOneFartherAway) {
  Spawn.MinOasisPointDelay = Spawn.MaxOasisPointDelay = 50;
  Game.isLoaded(true);
  // Oases appear at -260. The one at -60 has come 200 m, which is 40 s at speed 5, so 10 of the 50
  // s are left: nothing after 9 s, one after 11. The one at 100 is older and must not count.
  for (const float z : {-60.0f, 100.0f}) {
    ecs::GameEntity& oasis = Game.CreateEntity();
    oasis.isOasis(true);
    oasis.AddPosition(Vector3{20, 0, z});  // the nearer one came 40 s ago
  }
  Begin();
  RunFrame();
  Match.ReplaceGroundSpeed(5.0f);
  Run(9);
  EXPECT_TRUE(Service.Queued.empty());
  Run(2);
  EXPECT_EQ(Service.Queued.size(), 1u);
}

TEST_F(NextOasisTest, OneThatIsDueWhenASavedGameGoesOnComesAtOnce) {
  Spawn.MinOasisPointDelay = Spawn.MaxOasisPointDelay = 50;
  Game.isLoaded(true);
  ecs::GameEntity& oasis = Game.CreateEntity();
  oasis.isOasis(true);
  // From -260 to 0 is 260 m or 52 s at speed 5, more than the delay of 50, so the next is due at
  // once. Only one may come, and at the far edge rather than 2 s nearer.
  oasis.AddPosition(Vector3{20, 0, 0});  // came 52 s ago
  Begin();
  Match.ReplaceGroundSpeed(5.0f);
  Run(0.2f);
  ASSERT_EQ(Service.Queued.size(), 1u);
  EXPECT_LT(Service.Queued.front().Z, -250);
}

// By the game's own numbers, not by those that other tests reckon with.
TEST(Missions, SevenLogsCarryTheBalloonFromTheFirstOasisToTheNext) {
  core::settings::Databases settings;
  engine::describe::Faults faults;
  settings.Read(faults);
  const auto& map = settings.Get<core::settings::GameSettingsBase>().Data.MapSettings;
  const auto& spawn = settings.Get<core::settings::ObjectSpawnSettingsBase>().Data.SpawnSettings;
  const auto speed = static_cast<float>(map.MaxSpeed);
  const float horizon = -TileGrid(map).FirstRow() * static_cast<float>(map.GroundTileSize);
  // The way flown during the longest delay plus the horizon, less the part up to the second oasis.
  // With a delay of 50, speed 5, horizon 260 and distance 240 it would be 250 + 260 - 240 = 270.
  const float farthest = spawn.MaxOasisPointDelay * speed + horizon - map.SecondTutorialOasisDistance;
  const float logs =
      7 * settings.Get<core::settings::ObjectsSettingBase>().GetObject(ecs::ObjectType::Wood).FuelPerOne;
  // Fuel times seconds per fuel gives the flying time, and times speed the way, which is compared
  // with the farthest gap.
  const float fuelLasts = logs * settings.Get<core::settings::BalloonSettingBase>().Data.SecondsFromOneFuel;
  EXPECT_GE(fuelLasts * speed, farthest) << "the quest ToTheKiln in MissionBase.json says that they do";
}

TEST_F(NextOasisTest, ANarrowMapHasPlaceForNone) {
  Map.GroundTileXCount = 1;
  Spawn.OasisObjects = 0;
  Spawn.MinOasisPointDelay = Spawn.MaxOasisPointDelay = 0.1f;
  Begin();
  RunFrame();
  Match.ReplaceGroundSpeed(5.0f);
  // Having no free column is a normal case: the delay runs out several times in this second, yet
  // nothing may be queued or logged as an error.
  const int errors = engine::LoggedErrorCount();
  Run(1);
  EXPECT_TRUE(Service.Queued.empty());
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

struct AreaTest : SmallWorld {
  struct Gate : ISpawnPointValidator {
    // Turns down the half of the area with negative X, so a spawner that skipped the validator
    // would soon be found out.
    bool Validate(Vector3 point) override { return IsOpen && point.X > 0; }
    bool IsOpen = true;
  } Validator;
  SpawnerSettings Area{.Restriction = ERestrictionType::NavMeshArea,
                       .SpawnArea = {-10, 20, 20, 5},
                       .SpawnInterval = 0.5f,
                       .MaximumObjects = 4};
  int Count() { return Game.GetGroup(ecs::GameMatcher::Follower()).Count(); }
};

TEST_F(AreaTest, FillsAtOnceWhereCreaturesCanStand) {
  Area.Instantiation = EInstantiationType::Instant;
  ObjectSpawnerSystem(Game, Uids, Random, Clock, Validator, Area).Initialize();
  EXPECT_EQ(Count(), 4);
  for (const ecs::GameEntity& creature : Game.GetGroup(ecs::GameMatcher::Interest())) {
    EXPECT_GT(creature.position().Value.X, 0);
    EXPECT_TRUE(Area.SpawnArea.Contains({creature.position().Value.X, creature.position().Value.Z}));
  }
  // No point can pass now, so Initialize has to stop trying and return instead of searching
  // forever.
  Validator.IsOpen = false;
  ObjectSpawnerSystem(Game, Uids, Random, Clock, Validator, Area).Initialize();  // gives up
  EXPECT_EQ(Count(), 4);
}

TEST_F(AreaTest, FillsOneAfterTheOther) {
  Area.Instantiation = EInstantiationType::Interval;
  Area.Restriction = ERestrictionType::Nothing;
  ObjectSpawnerSystem system(Game, Uids, Random, Clock, Validator, Area);
  system.Initialize();
  EXPECT_EQ(Count(), 0);
  // At 30 frames a second 20 calls are 0.67 s, one interval of 0.5. The 200 calls below are time
  // for 13 more, but the maximum stops at 4.
  for (int i = 0; i < 20; ++i) system.Execute();
  EXPECT_EQ(Count(), 1);
  for (int i = 0; i < 200; ++i) system.Execute();
  EXPECT_EQ(Count(), 4);
}

// Everything that is there and where, frame by frame.
std::vector<std::string> Play(std::uint64_t seed) {
  // A fixture is abstract until TestBody is defined; the empty one lets the world be made as a
  // plain object, twice in one test.
  struct Played : MapWorld {
    void TestBody() override {}
  } game;
  // Before Begin, since the first things are already placed at random there.
  game.Random.Seed(seed);
  game.Begin();
  game.Match.isPlayerFly(true);
  std::vector<std::string> frames;
  for (int i = 0; i < 900; ++i) {
    game.RunFrame();
    std::string& frame = frames.emplace_back();
    for (const ecs::GameEntity& entity : game.Game.GetEntities()) {
      if (!entity.hasPosition()) continue;
      const Vector3 at = entity.position().Value;
      frame += entity.prefab().Value + std::to_string(entity.CreationIndex());
      // The raw bytes of the position make even a difference in the last bit count, which rounded
      // text would hide.
      frame.append(reinterpret_cast<const char*>(&at), sizeof at);
    }
  }
  return frames;
}

TEST(SameSeed, GivesTheSameWorldInEveryFrame) {
  const std::vector<std::string> first = Play(7);
  const std::vector<std::string> second = Play(7);
  for (std::size_t i = 0; i < first.size(); ++i) ASSERT_TRUE(first[i] == second[i]) << "frame " << i;
  // Another seed must give another world, or the equality above would prove nothing.
  EXPECT_FALSE(first == Play(8));
}

}  // namespace
}  // namespace game::world
