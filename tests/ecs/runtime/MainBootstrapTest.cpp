/*
 * Drives a MainBootstrap with systems that record their calls, then composes a whole loop through
 * the installer and a container. The fixture's systems and pool write one word per call into a
 * shared list, so the order of the words is the order of the calls, and Take empties the list
 * between steps. The last test fetches the tickables by interface instead and runs them in frame
 * order, Tick before LateTick.
 */
#include "ecs/runtime/MainBootstrap.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/services/EngineTimeProvider.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/runtime/EcsInstaller.h"
#include "ecs/runtime/SystemList.h"
#include "ecs/runtime/UidInitializeSystem.h"
#include "engine/base/Errors.h"

namespace ecs {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::Not;
using Told = std::vector<std::string>;

struct ExecuteAndFixed : IExecuteSystem, IFixedSystem {
  explicit ExecuteAndFixed(Told& told) : Lines(told) {}
  void Execute() override { Lines.push_back("execute"); }
  void Fixed() override { Lines.push_back("fixed"); }
  Told& Lines;
};
struct LateAndFixed : IInitializeSystem, ILateSystem, IFixedSystem, ICleanupSystem {
  explicit LateAndFixed(Told& told) : Lines(told) {}
  void Initialize() override {
    if (Fails) throw engine::Error("no world");
    Lines.push_back("initialize");
  }
  void Late() override { Lines.push_back("late"); }
  // A system that is both late and fixed is called in LateTick alone, so this line must turn up in
  // no expected list.
  void Fixed() override { Lines.push_back("never: late comes first"); }
  void Cleanup() override { Lines.push_back("cleanup"); }
  Told& Lines;
  bool Fails = false;
};
struct Pool : IStartable, IResetable {
  explicit Pool(Told& told) : Lines(told) {}
  void Start() override { Lines.push_back("start"); }
  void Reset() override { Lines.push_back("reset"); }
  Told& Lines;
};

struct MainBootstrapTest : testing::Test {
  Told Take() { return std::exchange(Lines, {}); }

  Contexts World;
  // Stands before the systems and the pool, which keep references to it.
  Told Lines;
  ExecuteAndFixed First{Lines};
  LateAndFixed Second{Lines};
  Pool Objects{Lines};
  // The pool is handed over twice, as something to start and as something to reset.
  MainBootstrap Loop{World, {&First, &Second}, {&Objects}, {&Objects}, "test"};
};

TEST_F(MainBootstrapTest, CallsEachSystemForWhatItIs) {
  Loop.Initialize();
  Loop.FixedTick();
  Loop.Tick();
  Loop.LateTick();
  // First is called in two phases, fixed and execute. Cleanup comes after late, within LateTick.
  EXPECT_THAT(Take(), ElementsAre("start", "initialize", "fixed", "execute", "late", "cleanup"));
  // A loop that runs cannot be initialized again; a new game goes through Reset.
  EXPECT_THROW(Loop.Initialize(), engine::Error);

  Loop.Pause(true);
  Loop.FixedTick();
  Loop.Tick();
  Loop.LateTick();
  EXPECT_TRUE(Take().empty());
}

TEST_F(MainBootstrapTest, ANewGameBeginsInAnEmptyWorldAndRuns) {
  Loop.Initialize();
  World.game().CreateEntity().isPlayer(true);
  World.match().CreateEntity();
  Take();
  // Paused on purpose: the "execute" at the end shows that Reset lifts the pause.
  Loop.Pause(true);
  Loop.Reset();
  EXPECT_THAT(Take(), ElementsAre("reset", "start", "initialize"));
  EXPECT_EQ(World.game().Count() + World.match().Count(), 0);
  // Index 0 shows that the context also counts from the start again, and is not merely emptied.
  EXPECT_EQ(World.game().CreateEntity().CreationIndex(), 0u);
  Loop.Tick();
  EXPECT_THAT(Take(), ElementsAre("execute"));
}

TEST_F(MainBootstrapTest, RunsOnWhenANewGameFailsToBegin) {
  Loop.Initialize();
  Second.Fails = true;
  EXPECT_THROW(Loop.Reset(), engine::Error);
  // Drops what the failed Reset wrote before Initialize threw, so that only the next Tick is
  // judged.
  Take();
  Loop.Tick();
  EXPECT_THAT(Take(), ElementsAre("execute"));
}

TEST(SystemListTest, NamesEachSystemOnce) {
  std::set<std::string_view> names;
  for (const SystemEntry& entry : SystemList())
    EXPECT_TRUE(names.insert(entry.Name).second) << entry.Name << " stands twice";
  // Without this an empty list would pass, as the loop would check nothing.
  EXPECT_FALSE(names.empty());
}

struct UnlistedSystem : ISystem {};

TEST(EcsInstallerTest, ComposesALoopThatCleansUpWhatIsFlagged) {
  engine::Clock clock;
  UidGenerator identifiers;
  Contexts contexts;
  SystemCatalog systems;
  systems.Add<UidInitializeSystem>();
  systems.Add<core::EngineTimeProvider, core::ITimeProvider>();
  EXPECT_THROW(systems.Add<UidInitializeSystem>(), engine::ArgumentError) << "twice";
  // This type exists only in this test, so the list of systems cannot name it.
  EXPECT_THROW(systems.Add<UnlistedSystem>(), engine::ArgumentError);
  // The error names each system still to be added on a line of its own, and leaves out those
  // already added.
  EXPECT_THAT([&] { systems.RequireAll(); },
              testing::ThrowsMessage<engine::Error>(
                  AllOf(HasSubstr("\n  SkySystem\n"), Not(HasSubstr("UidInitializeSystem")))));

  engine::compose::Container scene("game scene");
  scene.Instance(clock);
  scene.Instance(identifiers);
  // Uid 0 is taken before the start, so the generator must go on from there and give 1 next.
  GameEntity& saved = contexts.game().CreateEntity();
  saved.AddUid(Uid(0));
  InstallEcs(scene, contexts, systems, "Ecs");
  scene.Start();
  EXPECT_EQ(identifiers.Next(), Uid(1));

  clock.Advance(0.1);
  // The flag alone removes nothing: the entity is still counted after Tick and goes in LateTick.
  saved.isDestroyed(true);
  for (auto* tickable : scene.List<engine::compose::ITickable>()) tickable->Tick();
  EXPECT_FLOAT_EQ(scene.Get<core::ITimeProvider>().DeltaTime(), 0.1f);
  EXPECT_EQ(contexts.game().Count(), 1);
  for (auto* tickable : scene.List<engine::compose::ILateTickable>()) tickable->LateTick();
  EXPECT_EQ(contexts.game().Count(), 0);
}

}  // namespace
}  // namespace ecs
