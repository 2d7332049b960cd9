/*
 * Checks what is laid out on the map: loot on ground tiles, loot at an oasis and the line of
 * flying boxes. The fixture binds its own settings in place of the usual ones, so a test can
 * change them before it begins and even while it runs. It also keeps the ground at rest, so that
 * things can be found by tile or by exact place. Loot comes when tiles are laid or put back, and
 * boxes are filled up after the foremost one has gone.
 */
#include <cmath>

#include "core/settings/FlyingBoxesBase.h"
#include "core/settings/IFlyingBoxesBase.h"
#include "core/settings/ITileLootSpawn.h"
#include "core/settings/LootReplacementBase.h"
#include "core/settings/TileLootSpawnScriptable.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/SpawnPointVo.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/SpawnPoints.h"
#include "game/AddSystems.h"
#include "game/world/loot/FlyingBoxSpawnService.h"
#include "game/world/loot/LootSpawnService.h"
#include "game/world/map/MapWorld.h"

namespace game::world {
namespace {

using ecs::GameEntity;
using ecs::GameMatcher;
using ecs::ObjectType;
using engine::Vector3;

struct LootWorld : MapWorld {
  LootWorld() {
    using namespace core::settings;
    // Without speed nothing is carried away from its tile before it is counted.
    Map.SpeedMultiplier = 0;
    Map.GroundTileXCount = 5;
    Map.GroundTileZCount = 5;
    Map.GroundTileSize = 10;
    Spawn.EnvironmentObjects = Spawn.InterestPointObjects = 0;
    // The old binding is removed first, so that the services get the fixture's settings.
    Scene.Unbind<ITileLootSpawn>();
    Scene.Instance<ITileLootSpawn>(TileLoot);
    Scene.Unbind<IFlyingBoxesBase>();
    Scene.Instance<IFlyingBoxesBase>(Boxes);
    Scene.Single<LootSpawnService>().As<ILootSpawnService>();
    Scene.Single<FlyingBoxSpawnService>().As<IFlyingBoxSpawnService>();
    AddLootSystems(Systems);
    Sand();
  }

  // How much lies on each tile, by column and row.
  std::map<std::pair<int, int>, int> Find(ObjectType type) {
    std::map<std::pair<int, int>, int> found;
    for (const GameEntity& thing :
         Game.GetGroup(GameMatcher::AllOf(GameMatcher::ObjectType(), GameMatcher::OnGround()))) {
      if (thing.objectType().Value != type) continue;
      const Vector3 at = thing.position().Value;
      // Rounds to the nearest tile middle, so a thing at Z = -17 counts for row -2. It may lie
      // anywhere within its tile.
      ++found[{std::lround(at.X / 10), std::lround(at.Z / 10)}];
    }
    return found;
  }

  core::settings::TileLootSpawnScriptable TileLoot;
  core::settings::FlyingBoxesBase Boxes = Settings().Get<core::settings::FlyingBoxesBase>();
};

struct TileLootTest : LootWorld, testing::WithParamInterface<int> {};

TEST_P(TileLootTest, LiesOnBothSidesOfTheWayButNotAtTheBalloon) {
  // Both four and five rows give loot in rows -2, -1 and 1. Row 0 is left free for the balloon.
  Map.GroundTileZCount = GetParam();
  // The level is the distance from the middle column to either side. Level 0 is one column, level
  // 2 is columns -2 and 2, so wood lies on 2 * 3 = 6 tiles with three pieces each.
  TileLoot.Data = {{.TileLevel = 0, .Harvest = {{.Harvest = ObjectType::Stone}}},
                   {.TileLevel = 2, .Harvest = {{.Harvest = ObjectType::Wood, .MinCount = 3, .MaxCount = 3}}},
                   {.TileLevel = 1, .Harvest = {{.Harvest = ObjectType::Flint, .ChancePercent = 100}}},
                   {.TileLevel = 7, .Harvest = {{.Harvest = ObjectType::Fiber}}}};  // outside the map
  Begin();
  Run(0.2f);
  using Tiles = std::map<std::pair<int, int>, int>;
  EXPECT_EQ(Find(ObjectType::Stone), (Tiles{{{0, -2}, 1}, {{0, -1}, 1}, {{0, 1}, 1}}));
  EXPECT_EQ(Find(ObjectType::Wood),
            (Tiles{{{-2, -2}, 3}, {{-2, -1}, 3}, {{-2, 1}, 3}, {{2, -2}, 3}, {{2, -1}, 3}, {{2, 1}, 3}}));
  EXPECT_EQ(Find(ObjectType::Flint).size(), 6u);
  EXPECT_TRUE(Find(ObjectType::Fiber).empty());

  // The ground is put back: the farthest row is a new one.
  Game.groundEntity()->ReplacePosition(Vector3());
  RunFrame();
  // Only the ground was moved here and not the old stones, so the new stone in row -2 lies beside
  // the old one and makes two.
  EXPECT_EQ(Find(ObjectType::Stone), (Tiles{{{0, -2}, 2}, {{0, -1}, 1}, {{0, 1}, 1}}));
}

INSTANTIATE_TEST_SUITE_P(RowCounts, TileLootTest, testing::Values(4, 5));

struct LootTest : LootWorld {};

TEST_F(LootTest, WhatThePlayerNeedsStaysAwayForAFewRowsOnly) {
  Map.GroundTileZCount = 18;
  // At a chance of 1 percent nearly all wood comes from the limit on empty rows. One piece after
  // four empty rows makes about 3 in the 17 rows looked at.
  TileLoot.Data = {
      {.TileLevel = 1, .Harvest = {{.Harvest = ObjectType::Wood, .ChancePercent = 1, .MostRowsWithout = 4}}}};
  Begin();
  Run(0.2f);
  int without = 0, pieces = 0;
  for (int row = -9; row < 9; ++row) {
    if (row == 0) continue;  // the deck stands there
    const bool has = Find(ObjectType::Wood).contains({1, row});
    // Counts the empty rows since the last piece, from the far end of the map towards the near
    // one.
    without = has ? 0 : without + 1;
    pieces += has;
    EXPECT_LE(without, 4) << "in row " << row;
  }
  EXPECT_LT(pieces, 8) << "the chance still counts";
}

TEST_F(LootTest, NothingLiesWhereSomethingStands) {
  // Covers the tile in column 0, row -2, which leaves two of the three stones.
  Box({0, 1, -20}, {10, 2, 10});
  TileLoot.Data = {{.TileLevel = 0, .Harvest = {{.Harvest = ObjectType::Stone}}}};
  Begin();
  Run(0.2f);
  EXPECT_EQ(Find(ObjectType::Stone).size(), 2u);
}

TEST_F(LootTest, ASavedGameGetsNoNewLootUntilTheGroundHasMovedOn) {
  TileLoot.Data = {{.TileLevel = 0, .Harvest = {{.Harvest = ObjectType::Stone}}}};
  // Must be set before the start, when the first tiles would get their loot.
  Game.isLoaded(true);
  Begin();
  Run(0.2f);
  EXPECT_TRUE(Find(ObjectType::Stone).empty());
}

TEST_F(LootTest, LootOfAnOasisGoesWithIt) {
  const ObjectType furniture = Settings().Get<core::settings::LootReplacementBase>().Objects().at(0).Type;
  Begin();
  GameEntity& oasis = Thing({0, 0, -50});
  // The first point has no chances and gives nothing. The others have a single choice each, so the
  // result does not depend on luck.
  oasis.AddSpawnPoints(std::vector<ecs::SpawnPointVo>{
      {.Position = {1, 0, 0}},
      {.Position = {2, 0, 0}, .LootChances = {{.Type = furniture, .Weight = 1}}},
      {.Position = {3, 0, 0}, .LootChances = {{.Type = ObjectType::Wood, .Weight = 1}}}});
  RunFrame();
  const auto loot = Game.GetEntitiesWithParent(oasis.uid().Value).ToVector();
  ASSERT_EQ(loot.size(), 2u);
  EXPECT_EQ(loot[0]->objectType().Value, furniture);
  EXPECT_TRUE(loot[0]->isItem());  // to be picked up, not built
  // The place is kept relative to the oasis, which carries the piece along.
  EXPECT_EQ(loot[1]->localPosition().Value, (Vector3{3, 0, 0}));
  EXPECT_FALSE(loot[1]->isOnGround());
}

struct FlyingBoxTest : LootWorld {
  FlyingBoxTest() {
    // 6 rows of 10 m make a map of 60 m, so the line is 30 m long and holds 30 / 10 = 3 boxes.
    Map.GroundTileZCount = 6;
    Boxes.Data.SpawnSettings = {
        .FlyingBoxHeight = 9, .FlyingBoxDistanceBetween = 10, .FlyingBoxDistanceFromBalloon = 4};
  }
  std::vector<GameEntity*> All() { return Game.GetGroup(GameMatcher::FlyingBox()).ToVector(); }
  std::vector<Vector3> Places() {
    std::vector<Vector3> places;
    for (const GameEntity* box : All()) places.push_back(box->position().Value);
    return places;
  }
};

TEST_F(FlyingBoxTest, TheLineIsHalfAsLongAsTheMap) {
  Begin();
  // The boxes take turns on both sides of the way, 4 m from its middle.
  EXPECT_THAT(Places(), testing::ElementsAre(Vector3{4, 9, 0}, Vector3{-4, 9, -10}, Vector3{4, 9, -20}));
  // The count is rounded to the nearest: 30 / 12 = 2.5 gives 2, and 30 / 8 = 3.75 gives 4.
  for (const auto& [distance, count] : {std::pair{12.0f, 2}, {10.0f, 3}, {8.0f, 4}}) {
    Boxes.Data.SpawnSettings.FlyingBoxDistanceBetween = distance;
    EXPECT_EQ(Scene.Get<IFlyingBoxSpawnService>().BoxesInLine(), count) << distance;
  }
}

// A gap stays until the foremost box goes. Then the line is filled up at its far end.
TEST_F(FlyingBoxTest, TheLineIsFilledUpInTheFog) {
  Begin();
  RunFrame();
  All()[1]->isDestroyed(true);
  RunFrame();
  EXPECT_EQ(All().size(), 2u);
  All()[0]->isDestroyed(true);
  RunFrame();
  // One box is left, so two are added to make three again. The sides go on in turn from the last
  // box, which was on the right.
  EXPECT_THAT(Places(), testing::ElementsAre(Vector3{4, 9, -20}, Vector3{-4, 9, -125}, Vector3{4, 9, -135}));
}

// A box that was shot is flagged after the system has run, and gone before its next run.
TEST_F(FlyingBoxTest, TheForemostBoxIsReplacedWhenItIsShotToo) {
  Begin();
  RunFrame();
  GameEntity& front = *All()[0];
  front.ReplaceHealth(0);
  RunFrame();
  front.Destroy();
  RunFrame();
  // Only one is missing now, so a single box is added, on the side opposite to the last.
  EXPECT_THAT(Places(), testing::ElementsAre(Vector3{-4, 9, -10}, Vector3{4, 9, -20}, Vector3{-4, 9, -125}));
}

TEST_F(FlyingBoxTest, ANewLineComesWhenAllAreShot) {
  Begin();
  RunFrame();
  // A copy, since the group gets smaller while its boxes are destroyed.
  const std::vector<GameEntity*> old = All();
  for (GameEntity* box : old) box->ReplaceHealth(0);
  RunFrame();
  for (GameEntity* box : old) box->Destroy();
  RunFrame();
  // With no box left to go on from, the sides begin again with +4.
  EXPECT_THAT(Places(), testing::ElementsAre(Vector3{4, 9, -125}, Vector3{-4, 9, -135}, Vector3{4, 9, -145}));
}

}  // namespace
}  // namespace game::world
