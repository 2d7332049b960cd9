/*
 * Runs whole games in fast steps to check a long flight and the player's death. In the flight,
 * oases must pass in their order, enemies nearby must stand properly, and old entities must not
 * pile up. After a death, in flight or on the sand, the player must wake healthy on the landed
 * deck.
 */
#include <gmock/gmock.h>

#include <filesystem>

#include "app/composition/Application.h"
#include "core/services/LayerMasks.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/Prefab.h"
#include "engine/base/Log.h"
#include "engine/physics/Collider.h"
#include "game/world/IRayCastProvider.h"
#include "played/EmptyFolder.h"

namespace app {
namespace {

// The real game, with a balloon that never runs out of fuel.
struct OasisFlightTest : testing::Test {
  ~OasisFlightTest() override {
    Running.reset();
    std::filesystem::remove_all(Folder);
  }
  // Starts over with an empty folder, so nothing saved by an earlier round is loaded. The second
  // of play at the end gives the scene time to exist before Get looks for it.
  void Begin(bool flies) {
    Running.reset();
    std::filesystem::remove_all(Folder);
    Running = std::make_unique<Application>(
        Options{.IsHeadless = true, .DataDir = Folder, .IsDebug = flies, .StartsFlight = flies});
    Run(1);
  }
  void Run(int seconds) {
    for (int i = 0; i < seconds * 30; ++i) Running->RunFrame();
  }
  template <class Service>
  Service& Get() {
    // The scene is looked up anew on each call, so after another Begin this leads to the new game.
    // References taken before it are no longer valid.
    return Running->World().FindFirst<SceneContext>()->Services().Get<Service>();
  }
  ecs::GameContext& Game() { return Get<ecs::GameContext>(); }

  // In nothing solid, and neither above the sand nor below it.
  testing::AssertionResult StandsWell(const ecs::GameEntity& enemy) {
    using namespace engine::physics;
    // The ball below has its centre 0.5 above the feet and a radius of 0.3, so it spans heights
    // 0.2 to 0.8 and leaves the ground under the enemy out. With sand at 0.2, an enemy at 0.4
    // passes and one at 0.5 fails.
    const engine::Vector3 at = enemy.position().Value;
    const auto rock =
        Get<IPhysics>().DeepestOverlap(Sphere{0.3f}, at + engine::Vector3{0, 0.5f, 0},
                                       {.Layers = Running->World().Layers().MaskOf({core::layers::Default})});
    const float ground = Get<game::world::IRayCastProvider>().GetMapPositionByRayCast(at.X, at.Z).Y;
    // On a steep dune the cells of walkable ground lie a little higher than the sand.
    if (!rock && std::abs(at.Y - ground) < 0.25f) return testing::AssertionSuccess();
    return testing::AssertionFailure() << at.X << " " << at.Y << " " << at.Z << ", the sand is at " << ground
                                       << (rock ? ", in " + rock->With->Owner().Name() : "");
  }

  const std::string Folder = EmptyFolder("wickerwind-oases");
  std::unique_ptr<Application> Running;
};

TEST_F(OasisFlightTest, AllOasesComeAndGoInTurn) {
  Begin(true);
  // Counted after the start, so that only errors of the flight itself matter.
  const int errors = engine::LoggedErrorCount();
  std::vector<std::string> passed;
  std::size_t mostEnemies = 0;
  int most = 0;
  // Ends at the seventh oasis, or after 900 seconds of play if some do not come.
  for (int second = 0; second < 900 && passed.size() < 7; ++second) {
    Run(1);
    // An oasis has passed once its Z is above 0. It is noted once, at the first second this is
    // seen, so the list keeps the order of passing. Camps, with module in their names, are
    // skipped.
    for (const ecs::GameEntity& oasis : Game().GetGroup(ecs::GameMatcher::Oasis()))
      if (const std::string& name = oasis.prefab().Value; oasis.position().Value.Z > 0 &&
                                                          !std::ranges::count(passed, name) &&
                                                          name.find("module") == name.npos)
        passed.push_back(name);
    for (const ecs::GameEntity& enemy : Game().GetGroup(ecs::GameMatcher::Ai()))
      if (enemy.position().Value.Length() < 100) {  // the fog hides the others
        EXPECT_TRUE(StandsWell(enemy)) << "at " << passed.back();
      }
    mostEnemies = std::max<std::size_t>(mostEnemies, Game().GetGroup(ecs::GameMatcher::Ai()).Count());
    most = std::max(most, Game().Count());
  }
  EXPECT_THAT(passed, testing::ElementsAre("OasisTutorial", "Oasis_first", "Oasis_second", "Oasis_third",
                                           "Oasis_fourth", "Oasis_fifth", "Oasis_sixth"));
  EXPECT_GT(mostEnemies, 0u);
  EXPECT_LT(most, 500);  // entities of past oases are removed
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

// Wherever it happens.
TEST_F(OasisFlightTest, ADeadPlayerWakesOnTheLandedDeck) {
  for (const bool flies : {false, true}) {
    Begin(flies);
    ecs::GameEntity& player = *Game().playerEntity();
    if (flies)
      Run(14);
    else
      player.ReplacePosition(engine::Vector3{30, 1, 30});
    Run(1);
    // Health is set to 0 directly, and the systems must notice it in the next second. The same
    // entity wakes again, so the reference stays in use.
    player.ReplaceHealth(0.0f);
    Run(1);
    EXPECT_TRUE(player.isPlayerDead());
    Run(5);
    EXPECT_FALSE(player.isPlayerDead());
    // Not quite the full value is asked for, as he may lose a little after waking: of 100 he needs
    // more than 90.
    EXPECT_GT(player.health().Value, 0.9f * player.maxHealth().Value);
    const engine::Vector3 at = player.position().Value;
    // Height is left out here and checked on its own below.
    EXPECT_LT(std::hypot(at.X, at.Z), 3) << at.X << " " << at.Z;
    EXPECT_NEAR(at.Y, 0.1f, 0.05f);
    EXPECT_NEAR(Game().furnitureContainerEntity()->position().Value.Y, 0, 0.01f);
  }
}

}  // namespace
}  // namespace app
