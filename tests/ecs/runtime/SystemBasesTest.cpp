/*
 * Tries the base classes for systems through small subclasses that fill in only what a system has
 * to decide. Each test changes entities in fresh contexts, calls the system by hand and looks at
 * what it recorded or left behind. The reactive and request systems work on what was collected
 * since their last run, while the job system goes through a whole group on several threads.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/quest/StopQuest.h"
#include "ecs/runtime/FixedReactiveSystem.h"
#include "ecs/runtime/JobFixedSystem.h"
#include "ecs/runtime/ReactiveSystemWithCleanup.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/base/Errors.h"

namespace ecs {
namespace {

using engine::entities::EntitySpan;

TEST(FixedReactive, ActsInPhysicsStepsOnceForEachChangedEntity) {
  struct Wounds : FixedReactiveSystem<GameEntity> {
    explicit Wounds(GameContext& game) : FixedReactiveSystem(game, {GameMatcher::Health().Added()}) {}
    bool Filter(GameEntity& entity) override { return entity.hasHealth() && entity.health().Value < 50; }
    void React(EntitySpan<GameEntity> entities) override {
      for (GameEntity& entity : entities) Seen.push_back(entity.health().Value);
    }
    std::vector<float> Seen;
  };
  Contexts contexts;
  Wounds wounds(contexts.game());
  contexts.game().CreateEntity().AddHealth(80.0f);
  GameEntity& hurt = contexts.game().CreateEntity();
  hurt.AddHealth(40.0f);
  // The entity changes twice before the step but is handed over once, with the value it has by
  // then: 30, not 40. The one with 80 is collected too and fails the filter.
  hurt.ReplaceHealth(30.0f);
  // Execute must not use up what was collected, or the next Fixed would find nothing.
  wounds.Execute();
  EXPECT_TRUE(wounds.Seen.empty());
  wounds.Fixed();
  // A second step without new changes reacts to nothing, so 30 stays the only entry.
  wounds.Fixed();
  EXPECT_THAT(wounds.Seen, testing::ElementsAre(30));
}

TEST(ReactiveWithCleanup, DestroysWhatItCollects) {
  // There is no React here: the base class destroys whatever passes the filter.
  struct Undertaker : ReactiveSystemWithCleanup<GameEntity> {
    explicit Undertaker(GameContext& game) : ReactiveSystemWithCleanup(game, {GameMatcher::Dead().Added()}) {}
    bool Filter(GameEntity& entity) override { return entity.isDead(); }
  };
  Contexts contexts;
  Undertaker undertaker(contexts.game());
  contexts.game().CreateEntity().isDead(true);
  contexts.game().CreateEntity();
  undertaker.Execute();
  EXPECT_EQ(contexts.game().Count(), 1);
}

TEST(Requests, AreCarriedOutAlsoAfterOneThatFails) {
  struct Stop : RequestSystem<&QuestEntity::stopQuest> {
    explicit Stop(QuestContext& quests) : RequestSystem(quests, QuestMatcher::StopQuest()) {}
    void CarryOut(const Request& request) override {
      // The failure of request 1 must neither leave Execute nor keep 2 and 3 from being carried
      // out.
      if (request.QuestId == 1) throw engine::Error("no such quest");
      Stopped.push_back(request.QuestId);
    }
    std::vector<std::int64_t> Stopped;
  };
  Contexts contexts;
  Stop stop(contexts.quest());
  for (const std::int64_t id : {1, 2, 3}) contexts.quest().CreateEntity().AddStopQuest(id);
  stop.Execute();
  EXPECT_THAT(stop.Stopped, testing::ElementsAre(2, 3));
}

struct Heal : JobFixedSystem<GameEntity> {
  Heal(GameContext& game, engine::threads::ThreadPool& pool, int threads)
      : JobFixedSystem(game.GetGroup(GameMatcher::Health()), pool, threads) {}
  // Calls may run side by side on several threads, so each touches only the entity it was given.
  void Execute(GameEntity& entity) override {
    if (entity.health().Value < 0) throw engine::Error("too late");
    entity.healthInPlace().Value += 1;
  }
};

TEST(JobFixed, ReachesEachEntityOnceHoweverTheyAreShared) {
  engine::threads::ThreadPool pool(4);
  // Split among four, these are no entity at all, fewer than there are shares, one more than
  // divides evenly, and 25 each. An entity left out would stay at 10, and one reached twice would
  // be at 12.
  for (const int count : {0, 1, 5, 100}) {
    Contexts contexts;
    Heal heal(contexts.game(), pool, 4);
    for (int i = 0; i < count; ++i) contexts.game().CreateEntity().AddHealth(10.0f);
    heal.Fixed();
    for (GameEntity& entity : contexts.game().GetEntities()) EXPECT_EQ(entity.health().Value, 11);
  }
}

TEST(JobFixed, HandsOverTheFirstErrorWhenAllHaveEnded) {
  engine::threads::ThreadPool pool(2);
  Contexts contexts;
  Heal heal(contexts.game(), pool, 2);
  contexts.game().CreateEntity().AddHealth(-1.0f);
  GameEntity& other = contexts.game().CreateEntity();
  other.AddHealth(10.0f);
  EXPECT_THROW(heal.Fixed(), engine::Error);
  // The other entity is healed although the first one failed. Reading it here relies on Fixed
  // throwing only after all the work has ended.
  EXPECT_EQ(other.health().Value, 11);
}

}  // namespace
}  // namespace ecs
