/*
 * Builds behaviour trees from small task descriptions and checks in which order their tasks are
 * asked and what the tree answers. The fixture plays the settings itself: Build() stores a
 * description, and the factory reads it back through Get(). The steps write their names to one
 * shared string, so a tick can be read as text such as "ab". The last test drives a wait by a
 * clock that is set by hand.
 */
#include <gmock/gmock.h>

#include "core/settings/IAiBTreeSettingsBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/EnemyType.h"
#include "engine/base/Errors.h"
#include "game/world/enemies/tasks/BehaviourTreeFactory.h"
#include "game/world/enemies/tasks/ParentTasks.h"
#include "game/world/enemies/tasks/Wait.h"

namespace game::world {
namespace {

using core::settings::BTreeTaskVo;
using testing::ElementsAre;

// A task that answers what the test says, and notes that it was asked.
struct Step : AActionBuilder {
  Step(std::string_view name, std::string& asked) : AActionBuilder(name), Asked(asked) {}
  Status Act(ecs::GameEntity&) override {
    Asked += Name();
    return Answer;
  }
  std::string& Asked;
  Status Answer = Status::Success;
};

struct EnemyTreeTest : testing::Test, core::settings::IAiBTreeSettingsBase {
  const BTreeTaskVo& Get(ecs::EEnemyType) const override { return Task; }

  std::unique_ptr<engine::behaviour::Tree> Build(BTreeTaskVo task) {
    Task = std::move(task);
    return Factory.Create(Enemy);
  }
  // What is asked in a tick, in order.
  std::string Tick(engine::behaviour::Tree& tree) {
    // Emptied first, so that the text covers this tick alone.
    Asked.clear();
    Last = tree.Tick();
    return Asked;
  }

  // The order of these members matters. The steps refer to Asked, the library to the steps, the
  // factory to the library and Random, and Enemy to Game, so each must come after what it uses.
  BTreeTaskVo Task;
  std::string Asked;
  Status Last{};
  Step A{"a", Asked}, B{"b", Asked}, C{"c", Asked};
  RepeaterBuilder All;
  SelectorRepeaterBuilder Any;
  engine::Random Random;
  AiTaskBuildersLibrary Library{{&All, &Any, &A, &B, &C}};
  BehaviourTreeFactory Factory{*this, Library, Random};
  ecs::GameContext Game;
  ecs::GameEntity& Enemy = Game.CreateEntity();

  EnemyTreeTest() { Enemy.AddEnemyType(ecs::EEnemyType::Beetle); }
};

TEST_F(EnemyTreeTest, ARepeaterGoesOnAsLongAsAllBeforeStillHolds) {
  const auto tree = Build({"repeater", {{"a", {}}, {"b", {}}, {"c", {}}}});
  // A task that goes on ends the tick, so "c" is not asked.
  B.Answer = Status::Continue;
  EXPECT_EQ(Tick(*tree), "ab");
  EXPECT_EQ(Tick(*tree), "ab") << "the first one is asked again";
  A.Answer = Status::Failure;
  EXPECT_EQ(Tick(*tree), "a");
  EXPECT_EQ(Last, Status::Failure);
  A.Answer = B.Answer = Status::Success;
  EXPECT_EQ(Tick(*tree), "abc");
  EXPECT_EQ(Last, Status::Success);
}

TEST_F(EnemyTreeTest, ASelectorRepeaterTurnsToWhatMattersMore) {
  const auto tree = Build({"selector repeater", {{"a", {}}, {"b", {}}, {"c", {}}}});
  A.Answer = Status::Failure;
  B.Answer = Status::Continue;
  EXPECT_EQ(Tick(*tree), "ab");
  // "b" was still going on, but "a" is asked before it and now has something to do, so "b" gets no
  // turn.
  A.Answer = Status::Continue;
  EXPECT_EQ(Tick(*tree), "a");
  EXPECT_EQ(Last, Status::Continue);
  A.Answer = B.Answer = C.Answer = Status::Failure;
  EXPECT_EQ(Tick(*tree), "abc");
  EXPECT_EQ(Last, Status::Failure);
}

TEST_F(EnemyTreeTest, AnUnknownTaskIsAnError) {
  try {
    Build({"repeater", {{"dance", {}}}});
    // Reached only if the unknown name was let through.
    FAIL();
  } catch (const engine::Error& error) {
    EXPECT_STREQ(error.what(), "[AiTaskBuildersLibrary] No task builder with name dance");
  }
}

TEST(WaitTest, LetsTimePassFromWhenItBegan) {
  struct Watch : core::ITimeProvider {
    float Time() const override { return Now; }
    float DeltaTime() const override { return 0; }
    float FixedDeltaTime() const override { return 0; }
    float TimeScale() const override { return 1; }
    float Now = 10;
  } watch;
  float delay = 2;
  Wait wait(watch, [&] { return delay; });
  EXPECT_EQ(wait.Update(), Status::Continue);
  // The wait took its delay of 2 when it began, so this change counts only for the next one.
  delay = 0;
  // Exactly 2 seconds have passed, which is not yet enough. The time must be more than the delay.
  watch.Now = 12;
  EXPECT_EQ(wait.Update(), Status::Continue);
  watch.Now = 12.1f;
  EXPECT_EQ(wait.Update(), Status::Success);
  EXPECT_EQ(wait.Update(), Status::Continue) << "it begins anew, and even nothing takes until the next frame";
}

}  // namespace
}  // namespace game::world
