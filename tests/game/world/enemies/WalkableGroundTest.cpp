/*
 * Checks how enemies are given pieces of walkable ground, each made by a baker entity that is
 * placed among them. Enemies that stand close share a baker, and it moves when its enemy has gone
 * too far. The number of bakers is limited, and a baker that is no longer used waits for the next
 * enemy. The tests place enemies, run a frame for the bakers to be handed out, and run longer
 * before they ask the navigation for a surface. The last two look at how the deck and new
 * furniture change that ground.
 */
#include "ecs/model/game/BTree.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/NavMeshAreaMask.h"
#include "ecs/model/game/Place.h"
#include "ecs/runtime/IBootstrap.h"
#include "engine/base/Log.h"
#include "engine/navigation/NavigationObstacle.h"
#include "game/world/EnemyWorld.h"
#include "game/world/enemies/INavMeshService.h"

namespace game::world {
namespace {

using engine::Vector3;

// Enemies stay where they are put, since behaviour trees run only after the player's first step.
struct WalkableGroundTest : EnemyWorld {
  WalkableGroundTest() {
    Sand();
    SmallWorld::Begin();
    // Keeping the subscription in the fixture ends it with the test. It is declared after Lines
    // and so goes before them.
    _log = engine::OnLog([this](const engine::LogLine& line) { Lines.push_back(line.Text); });
  }
  ecs::GameEntity& Stand(Vector3 at) {
    ecs::GameEntity& enemy = Game.CreateEntity();
    enemy.AddUid(Uids.Next());
    enemy.AddPosition(at);
    enemy.AddEnemyType(ecs::EEnemyType::Beetle);
    enemy.AddBTree(nullptr);  // an empty tree
    enemy.isAi(true);
    return enemy;
  }
  // 0 stands for an enemy that has been given no ground.
  int Area(ecs::GameEntity& enemy) { return enemy.hasNavMeshAreaMask() ? enemy.navMeshAreaMask().Value : 0; }
  ecs::EntitySet<ecs::GameEntity> Bakers() { return Game.GetGroup(ecs::GameMatcher::NavMeshBaker()); }

  std::vector<std::string> Lines;

 private:
  engine::Subscription _log;
};

TEST_F(WalkableGroundTest, IsSharedByThoseWhoStandTogether) {
  ecs::GameEntity& a = Stand({0, 0, 0});
  // At 4 m it is too far from the first one to share, while 3.9 m is near enough.
  ecs::GameEntity& far = Stand({4, 0, 0});
  ecs::GameEntity& near = Stand({0, 0, 3.9f});
  RunFrame();
  EXPECT_EQ(Area(a), 1);
  EXPECT_EQ(Area(near), 1);
  EXPECT_EQ(Area(far), 2);
  // The baker is put midway between the two that share it: 3.9 / 2 = 1.95.
  EXPECT_EQ(Bakers().First()->position().Value, (Vector3{0, 0, 1.95f}));
  Run(0.2f);
  EXPECT_TRUE(Navigation.IsOnSurface({0, 0, 8}, engine::navigation::MaskOf(1)));
}

TEST_F(WalkableGroundTest, StaysWhileTheyAreNearAndFollowsThemLater) {
  ecs::GameEntity& beetle = Stand({0, 0, 0});
  RunFrame();
  ecs::GameEntity& baker = *Bakers().First();
  // Up to 3.9 m the baker keeps its place, which spares a new bake. At 4.1 m it goes to where the
  // enemy is.
  beetle.ReplacePosition(Vector3{3.9f, 0, 0});
  RunFrame();
  EXPECT_EQ(baker.position().Value, Vector3{});
  EXPECT_TRUE(baker.isOnGround());
  beetle.ReplacePosition(Vector3{4.1f, 0, 0});
  RunFrame();
  EXPECT_EQ(baker.position().Value, (Vector3{4.1f, 0, 0}));
  EXPECT_EQ(Bakers().Count(), 1);
  beetle.Destroy();
  RunFrame();
  EXPECT_FALSE(baker.isOnGround()) << "no enemy uses it";
  EXPECT_EQ(baker.position().Value, (Vector3{4.1f, 0, 0}));

  Box({6, 0.5f, 0}, {2, 1, 2});
  // The newcomer is just 1.1 m from where the unused baker was left. The box, put there meanwhile,
  // must be left out of the ground all the same.
  Stand({3, 0, 0});
  Run(0.2f);
  EXPECT_FALSE(Navigation.Nearest({6, 0, 0}, 0.5f)) << "what has changed meanwhile counts";
}

TEST_F(WalkableGroundTest, IsLimitedAndTheLogSaysSoOnce) {
  // At 10 m from one another none can share, so these use up all 25 bakers.
  for (int i = 0; i < 25; ++i) Stand({i * 10.0f, 0, 0});
  RunFrame();
  EXPECT_TRUE(Lines.empty());
  ecs::GameEntity& late = Stand({0, 0, 50});
  // Many frames pass without ground for the late one, yet the log gets a single line.
  Run(1);
  EXPECT_EQ(Area(late), 0);
  EXPECT_THAT(Lines, testing::ElementsAre(
                         "[NavMeshService] Navigation bakers limit reached. Current limit value 25."));
  Stand({0, 0, 70});
  Run(1);
  EXPECT_EQ(Lines.size(), 2u) << "another enemy is without ground";

  // The reset must give back the used places, or the limit would still hold here.
  for (ecs::IResetable* one : Scene.List<ecs::IResetable>()) one->Reset();
  EXPECT_TRUE(Scene.Get<INavMeshService>().CreateNavMeshBaker()) << "a new game begins with none";
}

// The deck is no obstacle while it hangs high above the ground.
TEST_F(WalkableGroundTest, LeavesOutTheDeckAsSoonAsItHasLanded) {
  ecs::GameEntity& deck = game::CreateFurnitureContainer(Game, Uids);
  engine::scene::Object& planks = World.Create("Deck");
  auto& obstacle = planks.Add<engine::navigation::NavigationObstacle>(
      Navigation, engine::navigation::NavigationObstacleSettings{.Box = deck.bounds().Value});
  obstacle.SetBox({{0, 1, 0}, {6, 5, 6}});
  // The obstacle hangs 12 m up, so the ground below it can be walked on at first.
  planks.SetPosition({0, 12, 0});
  Stand({0, 0, 8});
  Run(0.2f);
  ASSERT_TRUE(Navigation.IsOnSurface({0, 0, 0}, engine::navigation::MaskOf(1)));
  planks.SetPosition({});
  // The obstacle is already down when the flag is set, so the next bake finds it on the ground.
  deck.isOnGround(true);
  Run(0.2f);
  EXPECT_FALSE(Navigation.IsOnSurface({0, 0, 0}, engine::navigation::MaskOf(1)));
  EXPECT_TRUE(Navigation.IsOnSurface({0, 0, 8}, engine::navigation::MaskOf(1)));
}

TEST_F(WalkableGroundTest, LeavesOutWhatThePlayerHasBuilt) {
  ecs::GameEntity& deck = game::CreateFurnitureContainer(Game, Uids);
  const auto build = [this](ecs::ConstructionPlace place) {
    ecs::GameEntity& piece = Game.CreateEntity();
    piece.isFurniture(true);
    piece.AddPlace(place);
    RunFrame();
  };
  const engine::Bounds before = deck.bounds().Value;
  build({0, 2, 0});
  EXPECT_EQ(deck.bounds().Value, before);
  build({3, 4, 4});
  // The far corner goes out to the new piece, with 3 * 1.4 = 4.2 and 4 * 1.4 = 5.6. The height and
  // the near corner stay as they were.
  EXPECT_EQ(deck.bounds().Value.Max(), (Vector3{4.2f, before.Max().Y, 5.6f}));
  EXPECT_EQ(deck.bounds().Value.Min(), before.Min());
}

}  // namespace
}  // namespace game::world
