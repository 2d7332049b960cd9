/*
 * Checks how the sand moves below a balloon that stays where it is, and what moves with it. Flight
 * raises the ground speed, and this speed shifts the ground, its tiles and the things marked as on
 * the ground or in the air. When the ground has gone far enough it is put back by one row, and
 * what passes the exit line is removed. The tests compare the position in the entity with that of
 * its scene object, as both must stay in step. Some set the speed by hand to leave out the
 * gathering of speed.
 */
#include "ecs/model/game/EndPoint.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/TilePosition.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/Velocity.h"
#include "ecs/runtime/IBootstrap.h"
#include "game/world/map/MapWorld.h"

namespace game::world {
namespace {

using engine::Vector3;
using testing::FloatNear;

constexpr float Frame = engine::Clock::FixedStep;

struct MapMoveTest : MapWorld {
  MapMoveTest() { Spawn.EnvironmentObjects = Spawn.InterestPointObjects = 0; }

  Vector3 ObjectOf(const ecs::GameEntity& entity) { return entity.transform().Value->Position(); }
  // The tile must exist, since the entity found is dereferenced unchecked.
  Vector3 Tile(int column, int row) { return ObjectOf(*Game.GetEntityWithTilePosition({column, 0, row})); }
  float Ground() { return Game.groundEntity()->position().Value.Z; }
};

TEST_F(MapMoveTest, TilesLieOnBothSidesOfTheMiddle) {
  Map.GroundTileXCount = 5;
  Map.GroundTileZCount = 4;
  Map.GroundTileSize = 10;
  Begin();
  RunFrame();
  // 5 columns times 4 rows. Columns go from -2 to 2 and rows from -2 to 1, so an even count has
  // one more on the negative side.
  EXPECT_EQ(Game.GetEntitiesWithParent(Game.groundEntity()->uid().Value).Count(), 20);
  for (const int column : {-2, 2})
    for (const int row : {-2, 1}) EXPECT_EQ(Tile(column, row), (Vector3{column * 10.0f, 0, row * 10.0f}));
  for (const engine::Vector3Int beyond : {engine::Vector3Int{-3, 0, 0}, {3, 0, 0}, {0, 0, -3}, {0, 0, 2}})
    EXPECT_FALSE(Game.GetEntityWithTilePosition(beyond));
}

TEST_F(MapMoveTest, AFlightGathersSpeedAndTheSandComesToRestAfterwards) {
  Begin();
  RunFrame();
  EXPECT_EQ(Speed(), 0);
  Match.isPlayerFly(true);
  RunFrame();
  EXPECT_FLOAT_EQ(Speed(), Frame);
  // The speed grows first and moves the ground in the same frame, so even the first frame shifts
  // it by speed times time.
  EXPECT_FLOAT_EQ(Ground(), Frame * Frame);

  // Speed grows by 1 each second, so 6 seconds would give 6, but it is held at 5. It falls at the
  // same rate: 5 - 3 = 2, and then stops at 0.
  Run(6);
  EXPECT_EQ(Speed(), 5);
  Match.isPlayerFly(false);
  Run(3);
  EXPECT_NEAR(Speed(), 2, 0.001);
  Run(3);
  EXPECT_EQ(Speed(), 0);
}

TEST_F(MapMoveTest, WhatIsTooSlowStandsStill) {
  // Keeps the speeds set below from being changed by the flight.
  Map.SpeedMultiplier = 0;
  Begin();
  ecs::GameEntity& stone = Thing({});
  stone.isOnGround(true);
  RunFrame();
  for (const auto& [speed, isMoved] : {std::pair(0.0009f, false), {0.001f, true}}) {
    Match.ReplaceGroundSpeed(speed);
    const float before = stone.position().Value.Z;
    RunFrame();
    EXPECT_EQ(stone.position().Value.Z > before, isMoved) << speed;
  }
}

TEST_F(MapMoveTest, TheGroundIsPutBackByAWholeRowWithoutAVisibleJump) {
  Begin();
  RunFrame();
  Fly(5);
  float last = 0;
  int loops = 0;
  for (int i = 0; i < 600; ++i) {  // 20 s, 100 m
    RunFrame();
    const float now = Ground();
    // The ground stays from -10 up to but not including 10, which is half a row of 20 m to each
    // side.
    EXPECT_GE(now, -10);
    EXPECT_LT(now, 10);
    if (now < last) {
      ++loops;
      // The step of this frame is kept through the jump. Without it the sand would stutter each
      // time.
      EXPECT_NEAR(now, last + 5 * Frame - 20, 0.001);
    }
    last = now;
    ASSERT_NEAR(Tile(0, 0).Z, now, 0.001);
    // Row -13 is 13 * 20 = 260 m away and must move in the same frame as the ground.
    ASSERT_NEAR(Tile(-3, -13).Z, now - 260, 0.001);
  }
  // The ground is put back after 10, 30, 50, 70 and 90 m.
  EXPECT_EQ(loops, 5);
}

TEST_F(MapMoveTest, ThingsOnTheGroundAndInTheAirAreCarriedAlong) {
  Begin();
  ecs::GameEntity& stone = Thing({4, 0, 0});
  stone.isOnGround(true);
  ecs::GameEntity& kite = Thing({0, 15, -8});
  kite.isInAir(true);
  ecs::GameEntity& lamp = Thing({1, 1, 1});
  ecs::GameEntity& deck = game::CreateFurnitureContainer(Game, Uids);
  deck.isOnGround(true);  // after a landing
  RunFrame();
  Fly(5);
  // 2 seconds at 5 m/s make 10 m: the stone goes from 0 to 10 and the kite from -8 to 2. The lamp
  // has neither mark and stays, and so does the deck despite its mark.
  Run(2);
  EXPECT_NEAR(stone.position().Value.Z, 10, 0.001);
  EXPECT_EQ(ObjectOf(stone), stone.position().Value);
  EXPECT_EQ(stone.localPosition().Value, stone.position().Value);
  EXPECT_NEAR(kite.position().Value.Z, 2, 0.001);
  EXPECT_EQ(ObjectOf(lamp), (Vector3{1, 1, 1}));
  EXPECT_EQ(ObjectOf(deck), Vector3());
}

TEST_F(MapMoveTest, WhatHangsUnderAnotherIsMovedOnce) {
  Begin();
  // The camp is there before its oasis, so it comes first in every list.
  ecs::GameEntity& camp = Thing({13, 0, 0});
  ecs::GameEntity& oasis = Thing({10, 0, 0});
  camp.isOnGround(true);
  oasis.isOnGround(true);
  // Getting a parent must not move the camp. Its local X becomes 13 - 10 = 3.
  camp.AddParent(oasis.uid().Value);
  RunFrame();
  ASSERT_EQ(ObjectOf(camp), (Vector3{13, 0, 0}));
  Fly(5);
  for (int i = 0; i < 30; ++i) {
    RunFrame();
    ASSERT_NEAR(ObjectOf(camp).Z, ObjectOf(oasis).Z, 0.001);
    ASSERT_NEAR(camp.position().Value.Z, ObjectOf(camp).Z, 0.001);
  }
  // One second at 5 m/s. If the camp were moved by itself and by its parent as well, it would be
  // at 10.
  EXPECT_NEAR(ObjectOf(camp).Z, 5, 0.001);
  EXPECT_NEAR(camp.localPosition().Value.X, 3, 0.001);
  EXPECT_NEAR(camp.localPosition().Value.Z, 0, 0.001);
}

TEST_F(MapMoveTest, EnemiesAreToldHowFarTheSandHasCarriedThem) {
  struct Legs : ecs::game::IVelocityListener {
    void OnVelocity(ecs::GameEntity&, Vector3 value) override { Carried += value; }
    Vector3 Carried;
  } legs;
  Begin();
  ecs::GameEntity& beetle = game::CreateAi(Game, Uids, ecs::EEnemyType::Beetle, {1, 0, 2});
  beetle.isOnGround(true);
  beetle.isNavMesh(true);
  beetle.AddVelocity(Vector3{0, 0, 1});
  beetle.AddEndPoint(Vector3{3, 0, 4});
  RunFrame();  // tells its first velocity
  // Listens from here on, so that the first velocity of 1 is not added to the sum.
  beetle.AddVelocityListener(legs);
  Fly(5);
  Run(1);
  // The goal lies on the sand and goes with it: 4 + 5 = 9.
  EXPECT_NEAR(beetle.endPoint().Value.Z, 9, 0.001);
  EXPECT_NEAR(legs.Carried.Z, 5, 0.001);
  // The listener hears of the way carried, but the enemy's own velocity must not be changed by it.
  EXPECT_EQ(beetle.velocity().Value, (Vector3{0, 0, 1}));
  EXPECT_EQ(beetle.position().Value, (Vector3{1, 0, 2}));  // its legs know where it is
}

TEST_F(MapMoveTest, WhatReachesTheExitLineIsGone) {
  Map.SpeedMultiplier = 0;
  Begin();
  const float exit = Spawn.SpawnZone.Top();
  struct Case {
    const char* What;
    void (*Dress)(ecs::GameEntity&);
    bool GoesInFlight, GoesAtRest;
  };
  const Case cases[] = {
      {"stone", [](ecs::GameEntity& e) { e.isOnGround(true); }, true, false},
      {"flying box", [](ecs::GameEntity& e) { e.isInAir(true); }, true, true},
      {"lamp", [](ecs::GameEntity&) {}, false, false},
      {"lair", [](ecs::GameEntity& e) { e.isOnGround(true), e.isNavMeshBaker(true); }, false, false},
      {"deck", [](ecs::GameEntity& e) { e.isOnGround(true), e.isFurnitureContainer(true); }, false, false},
      {"player", [](ecs::GameEntity& e) { e.isOnGround(true), e.isInAir(true), e.isPlayer(true); }, false,
       false},
  };
  for (const float speed : {0.0f, 0.5f}) {
    Match.ReplaceGroundSpeed(speed);
    for (const Case& one : cases) {
      // At 0.5 m/s a frame moves it by less than 0.02 m, so it stays short of the line.
      ecs::GameEntity& near = Thing({0, 0, exit - 0.1f});
      ecs::GameEntity& there = Thing({0, 0, exit});
      // Taken beforehand, since the entities may be gone after the frame and can't be asked any
      // more.
      const ecs::Uid nearUid = near.uid().Value, thereUid = there.uid().Value;
      one.Dress(there);
      if (!there.isPlayer() && !there.isFurnitureContainer()) one.Dress(near);  // there is only one
      RunFrame();
      EXPECT_TRUE(Game.GetEntityWithUid(nearUid)) << one.What;
      EXPECT_EQ(!Game.GetEntityWithUid(thereUid), speed > 0 ? one.GoesInFlight : one.GoesAtRest) << one.What;
      // Clears what is left, so that the next case starts without it and can again have the one
      // player or deck.
      for (const ecs::Uid uid : {nearUid, thereUid})
        if (ecs::GameEntity* left = Game.GetEntityWithUid(uid)) left->Destroy();
    }
  }
}

TEST_F(MapMoveTest, ASavedGroundGetsItsTilesWhereItIs) {
  Game.isLoaded(true);
  ecs::GameEntity& ground = Thing({0, 0, 7});
  ground.isOnGround(true);
  ground.isGround(true);
  // The saved ground has no scene object yet when the game begins. Its tiles must wait for it and
  // still end up in the right place.
  ground.isInstantiate(false);
  Fly(5);  // it was saved in flight
  Begin();
  EXPECT_EQ(Game.groundEntity(), &ground);
  ground.isInstantiate(true);
  Run(0.2f);
  // 0.2 seconds at 5 m/s carry it on from 7 to 8, and row 2 lies 2 * 20 = 40 m from there.
  EXPECT_NEAR(Ground(), 8, 0.001);
  EXPECT_NEAR(Tile(1, 2).Z, Ground() + 40, 0.001);
}

TEST_F(MapMoveTest, ASavedGameWithoutGroundGetsANewOne) {
  Game.isLoaded(true);
  Begin();
  RunFrame();
  EXPECT_EQ(ObjectOf(*Game.groundEntity()), Vector3());
}

TEST_F(MapMoveTest, ANewGameBeginsOnFreshGround) {
  Begin();
  Fly(5);
  Run(1);
  const auto countObjects = [this] {
    int count = 0;
    World.ForEach([&](engine::scene::Object&) { ++count; });
    return count;
  };
  const int before = countObjects();
  Scene.Get<ecs::IBootstrap>().Reset();
  // A speed left over from the flight would show here, as the ground would have moved from 0.
  Run(1);
  EXPECT_EQ(Ground(), 0);
  EXPECT_EQ(Tile(0, 0), Vector3());
  // The same number of scene objects means that the old tiles were removed and not just joined by
  // new ones.
  EXPECT_EQ(countObjects(), before);
}

}  // namespace
}  // namespace game::world
