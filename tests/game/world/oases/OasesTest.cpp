/*
 * Checks the life of an oasis: how it gets its name and contents, where its modules stand and how
 * its enemies come out. The oases are made by the real OasisSpawnService, and the oasis systems
 * finish them in the next frame. That gap matters to many tests, as what is added to an oasis
 * between the two, such as module points, enemy points or a child, decides what the systems do
 * with it.
 */
#include "core/settings/IOasisSpawnEnemyBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/OasisSpawnEnemyBase.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/game/Description.h"
#include "ecs/model/game/EnemyCount.h"
#include "ecs/model/game/ModulePoints.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Noise.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/SpawnEnemyPoints.h"
#include "ecs/model/game/SpawnPoints.h"
#include "engine/base/Log.h"
#include "game/AddSystems.h"
#include "game/world/GameSignals.h"
#include "game/world/map/MapWorld.h"
#include "game/world/oases/OasisSpawnService.h"

namespace game::world {
namespace {

using ecs::GameEntity;
using ecs::GameMatcher;
using engine::Vector3;

struct OasesTest : MapWorld {
  OasesTest() {
    Map.SpeedMultiplier = 0;
    Spawn.EnvironmentObjects = Spawn.InterestPointObjects = Spawn.OasisObjects = 0;
    // The enemy settings are the test's own and empty at first, so no enemies disturb the tests of
    // oases and modules.
    Scene.Unbind<core::settings::IOasisSpawnEnemyBase>();
    Scene.Instance<core::settings::IOasisSpawnEnemyBase>(Enemies);
    Scene.Single<OasisSpawnService>().As<IOasisSpawnService>();
    AddOasisSystems(Systems);
    DeclareNews<signals::SignalLocationSpawned>();
  }
  IOasisSpawnService& Service() { return Scene.Get<IOasisSpawnService>(); }
  // Gives the last oasis in the group and needs at least one to be there. Modules count as oases
  // too, so after one has been added this returns the module.
  GameEntity& Latest() {
    GameEntity* latest = nullptr;
    for (GameEntity& oasis : Game.GetGroup(GameMatcher::Oasis())) latest = &oasis;
    return *latest;
  }
  // The next of the queue, with places for modules.
  GameEntity& Oasis(Vector3 at, std::vector<Vector3> modulePoints = {}) {
    Service().SpawnOasisByQueue(at);
    GameEntity& oasis = Latest();
    // Added before the frame runs, so that the systems already find the places when they set up
    // the oasis.
    oasis.AddModulePoints(std::move(modulePoints));
    RunFrame();
    return oasis;
  }

  core::settings::OasisSpawnEnemyBase Enemies;
};

TEST_F(OasesTest, ANewOasisHasItsNameAndAsksForWhatBelongsInIt) {
  Begin();
  std::string told;
  const auto spawned =
      Signals.On<signals::SignalLocationSpawned>([&](const auto& location) { told = location.LocationName; });
  const GameEntity& oasis = Oasis({20, 0, -100});
  const auto& kind = Settings().Get<core::settings::OasisBaseScriptable>().GetOasisByName("Oasis_first");
  EXPECT_EQ(oasis.name().Value, "Oasis_first");
  EXPECT_EQ(told, "Oasis_first");
  EXPECT_EQ(oasis.description().Value, kind.Description);
  EXPECT_EQ(oasis.noise().Value, kind.NoiseCoeff);
  EXPECT_EQ(oasis.spawnPoints().Value.size(), kind.SpawnPoints.size());
  // The oasis does not bring its notes and quests itself but leaves one request for each.
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::SetUpNotesInOasis()).Count(), 1);
  EXPECT_EQ(Contexts.quest().GetGroup(ecs::QuestMatcher::StartQuestsInOasis()).Count(), 1);
}

TEST_F(OasesTest, ASavedOasisKeepsItsLoot) {
  Begin();
  Service().SpawnOasisByQueue({});
  GameEntity& oasis = Latest();
  // A child that is there before the first frame marks the oasis as one from a saved game. It
  // still gets its name, but no spawn points that would fill it with loot again.
  Game.CreateEntity().AddParent(oasis.uid().Value);
  RunFrame();
  EXPECT_TRUE(oasis.hasName());
  EXPECT_FALSE(oasis.hasSpawnPoints());
}

TEST_F(OasesTest, AModuleStandsAtTheClosestPlaceAndBelongsToItsOasis) {
  Begin();
  const GameEntity& oasis = Oasis({20, 0, -100}, {{5, 0, 0}, {0, 0, 3}, {0, 0, -3}});
  // The second and the third are equally far: the later one wins.
  const GameEntity* module =
      Service().TryAddOasisModuleToClosestPoint(oasis.uid().Value, {0, 0, -100}, "Oasis_module_1");
  ASSERT_TRUE(module);
  // Module points are relative to the oasis. The first lies at X = 25, 25 m from the asked place;
  // the other two are about 20.2 m away, at Z = -97 and -103.
  EXPECT_EQ(module->position().Value, (Vector3{20, 0, -103}));
  RunFrame();
  // Parent, name and noise are there only after a frame, while the position was right at once.
  EXPECT_EQ(module->parent().Uid, oasis.uid().Value);
  EXPECT_TRUE(module->isOnGround());
  EXPECT_EQ(module->name().Value, oasis.name().Value);
  EXPECT_EQ(module->noise().Value, oasis.noise().Value);
}

TEST_F(OasesTest, NoModuleComesWhereThereIsNoPlaceForIt) {
  Begin();
  // One oasis has no places and the other a single one, so index 0 is the only valid index.
  const ecs::Uid bare = Oasis({}).uid().Value;
  const ecs::Uid small = Oasis({}, {{1, 0, 0}}).uid().Value;
  EXPECT_FALSE(Service().TryAddOasisModule(bare, "Oasis_module_1"));
  EXPECT_FALSE(Service().TryAddOasisModuleToClosestPoint(bare, {}, "Oasis_module_1"));
  EXPECT_FALSE(Service().TryAddOasisModule(small, -1, "Oasis_module_1"));
  EXPECT_FALSE(Service().TryAddOasisModule(small, 1, "Oasis_module_1"));
  EXPECT_FALSE(Service().TryAddOasisModuleToPlayerClosestPoint(small, "Oasis_module_1"));  // there is none
  EXPECT_FALSE(Service().TryAddOasisModule(ecs::Uid(999), 0, "Oasis_module_1"));
  // Comes last: the refused tries must not have used up the only place.
  EXPECT_TRUE(Service().TryAddOasisModule(small, "Oasis_module_1"));
}

TEST_F(OasesTest, TheFirstNoteIsInTheSecondOasisBesideTheBalloonsWay) {
  Begin();
  // The tutorial oasis has a place of its own, which must be passed over in favour of the second
  // oasis.
  Service().SpawnTutorialOasis({});
  Latest().AddModulePoints(std::vector<Vector3>{{1, 0, 0}});
  const GameEntity& second = Oasis({20, 0, -240}, {{8, 0, 0}, {-8, 0, 1}, {0, 0, 8}});
  Action.CreateEntity().isSpawnFirstOasisModuleWithNote(true);
  RunFrame();
  EXPECT_EQ(Latest().prefab().Value, "Oasis_module_1");
  EXPECT_EQ(Latest().parent().Uid, second.uid().Value);
  // The way is at X = 0. The three places lie at X = 28, 12 and 20, so the second is closest: 20 -
  // 8 = 12 and -240 + 1 = -239.
  EXPECT_EQ(Latest().position().Value, (Vector3{12, 0, -239}));
}

struct EnemiesOfOasesTest : OasesTest {
  EnemiesOfOasesTest() {
    // Three enemies in all, two of them at once from the start and at most two alive, with exactly
    // 1 s before another follows.
    Enemies.Data = {{.OasisName = "Oasis_first",
                     .EnemyType = ecs::EEnemyType::Beetle,
                     .StartEnemyCount = 2,
                     .MaxSpawnedEnemy = 2,
                     .EnemyCount = 3,
                     .MinSpawnDelay = 1,
                     .MaxSpawnDelay = 1}};
  }
  std::vector<GameEntity*> All() { return Game.GetGroup(GameMatcher::Ai()).ToVector(); }
};

TEST_F(EnemiesOfOasesTest, ComeOneByOneUntilNoneIsLeft) {
  Begin();
  Service().SpawnOasisByQueue({20, 0, 0});
  GameEntity& oasis = Latest();
  // Has to be there before the first frame, or the enemies have nowhere to come out.
  oasis.AddSpawnEnemyPoints(std::vector<Vector3>{{3, 0, 1}});
  Run(3);
  ASSERT_EQ(All().size(), 2u);
  EXPECT_EQ(All()[0]->position().Value, (Vector3{23, 0, 1}));
  // The count is of those still to come: 3 - 2 = 1. It stays at 1 during these 3 s because two are
  // alive already.
  EXPECT_EQ(oasis.enemyCount().Value, 1);

  // The dead one stays in the group but no longer takes up a place. The delay of 1 s begins with
  // its death, so there is no third after 0.8 s, but there is after 1.3.
  All()[0]->isDead(true);  // but still lying there
  Run(0.8f);
  EXPECT_EQ(All().size(), 2u);
  Run(0.5f);
  EXPECT_EQ(All().size(), 3u);
  for (GameEntity* enemy : All()) enemy->isDead(true);
  // The store of three is used up, so even with all of them dead no more come.
  Run(3);
  EXPECT_EQ(All().size(), 3u);
}

TEST_F(EnemiesOfOasesTest, ComeToASavedOasisThatHasHadNone) {
  Begin();
  // With 1 of 3 left the oasis has had its first enemies and gets no new ones at the start; with
  // all 3 left it has had none and gets its two.
  for (const int left : {1, 3}) {
    // In the second round this checks that the first oasis stayed empty.
    EXPECT_TRUE(All().empty());
    GameEntity& oasis = Game.CreateEntity();
    oasis.AddUid(Uids.Next());
    oasis.AddPrefab("Oasis_first");
    oasis.AddPosition(Vector3{});
    oasis.AddSpawnEnemyPoints(std::vector<Vector3>{{3, 0, 1}});
    oasis.AddEnemyCount(left);
    // Set last, when everything else about the saved oasis is in place.
    oasis.isOasis(true);
    // Shorter than the delay of 1 s, so only enemies of the start can appear.
    Run(0.2f);
  }
  EXPECT_EQ(All().size(), 2u);
}

TEST_F(EnemiesOfOasesTest, AreNotLostWhereTheyCannotComeOut) {
  Begin();
  Service().SpawnOasisByQueue({});
  // No enemy points are given to this oasis.
  GameEntity& oasis = Latest();
  const int errors = engine::LoggedErrorCount();
  Run(0.2f);
  EXPECT_GT(engine::LoggedErrorCount(), errors);
  // The failure is logged, but the count stays at 3, so none is written off without having come
  // out.
  EXPECT_EQ(oasis.enemyCount().Value, 3);
  EXPECT_TRUE(All().empty());
}

}  // namespace
}  // namespace game::world
