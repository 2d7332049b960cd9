/*
 * Runs tutorial flows against hand-made conditions and executors that write each call into one
 * shared log, so a test can check the exact order of what a flow does. Flow() builds the steps and
 * keeps plain pointers to their conditions in Tasks; setting Done on one of them is how a test
 * finishes a step. Heard() takes the log and Stored() reads the saved record. The flows of one
 * test share the preferences, the scheduler and the log.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "tutorial/flow/CompletionConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/flow/CompositeConditions.h"
#include "tutorial/flow/TutorialPersistenceManager.h"

namespace tutorial {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

// Flows whose conditions are satisfied by the test, with a log of all calls.
struct FlowTest : testing::Test {
  struct Condition : ICondition {
    explicit Condition(std::vector<std::string>& log, std::string name) : Log(log), Name(std::move(name)) {}
    const engine::streams::Property<bool>& Satisfied() const override { return Done; }
    void Configure() override {
      Log.push_back("watch " + Name);
      // Stands for a condition that turns out to be met at the moment the flow starts to watch it,
      // so Done changes inside the flow's own call to Configure.
      if (IsDoneAlready) Done.Set(true);
    }
    void Clear() override { Log.push_back("clear " + Name); }
    std::vector<std::string>& Log;
    std::string Name;
    bool IsDoneAlready = false;
    engine::streams::Property<bool> Done;
  };
  struct Executor : IStepExecutor {
    Executor(std::vector<std::string>& log, std::string name, int delay)
        : Log(log), Name(std::move(name)), Delay(delay) {}
    int DelayFramesAfterReset() const override { return Delay; }
    void Execute() override { Log.push_back("show " + Name); }
    void Reset() override { Log.push_back("hide " + Name); }
    std::vector<std::string>& Log;
    std::string Name;
    int Delay;
  };

  // The order of these members matters: the scheduler is built on the clock and the persistence on
  // the preferences.
  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  core::InMemoryPlayerPrefsManager Prefs;
  TutorialPersistenceManager Persistence{Prefs};
  std::vector<std::string> Log;
  // Not owned: the conditions move into the flow, so an entry dangles once its flow is gone.
  // Entries pile up over all flows of a test, so the first step of a second flow comes after the
  // steps of the first.
  std::vector<Condition*> Tasks;

  // Steps with these indices, in this order.
  std::unique_ptr<TutorialFlow> Flow(const std::vector<int>& indices, int delay = 0,
                                     const std::string& type = "Fly") {
    TutorialFlow::Steps steps;
    for (const int index : indices) {
      // Names follow the position and not the index: indices 0, 1, 3 give a, b, c. Each flow
      // starts again at a.
      const std::string name(1, static_cast<char>('a' + steps.size()));
      auto task = std::make_unique<Condition>(Log, name);
      Tasks.push_back(task.get());
      steps.push_back({name, index, std::make_unique<Executor>(Log, name, delay), std::move(task)});
    }
    auto flow = std::make_unique<TutorialFlow>(std::move(steps), type, Persistence, Scheduler);
    flow->SetCompleteAction([this] { Log.push_back("complete"); });
    return flow;
  }
  std::string Stored() { return Prefs.GetValue<std::string>("Tut - Fly", "nothing"); }
  // Leaves the log empty, so each expectation sees just the calls since the last one.
  std::vector<std::string> Heard() { return std::exchange(Log, {}); }
};

TEST_F(FlowTest, EachStepIsStoredBeforeTheNextBegins) {
  const auto flow = Flow({0, 1});
  const auto told = flow->Completed().On([this] { Log.push_back("told"); });
  flow->ActivateTutorialFlow();
  EXPECT_THAT(Heard(), ElementsAre("watch a", "show a"));
  EXPECT_EQ(Stored(), "nothing");

  // Data is not expected in the store at once; it shows up in the record written when step a
  // completes, and is null again in the record of the completed flow.
  flow->SetData("3");
  Tasks[0]->Done.Set(true);
  EXPECT_THAT(Heard(), ElementsAre("hide a", "watch b", "show b"));
  EXPECT_EQ(Stored(), R"({"Type":"Fly","CompletedStepIndex":0,"Completed":false,"Data":"3"})");

  Tasks[1]->Done.Set(true);
  // Conditions are cleared together at the end and not step by step: "clear a" is missing when a
  // is hidden and comes after "hide b". Subscribers of Completed hear of it before the complete
  // action runs.
  EXPECT_THAT(Heard(), ElementsAre("hide b", "clear a", "clear b", "told", "complete"));
  EXPECT_EQ(Stored(), R"({"Type":"Fly","CompletedStepIndex":1,"Completed":true,"Data":null})");
  EXPECT_FALSE(flow->Running());

  // A flow that has completed ignores another activation.
  flow->ActivateTutorialFlow();
  EXPECT_THAT(Heard(), IsEmpty());
}

TEST_F(FlowTest, ContinuesAfterTheStoredStep) {
  const auto flow = Flow({0, 1, 3});  // a gap ends it
  // Step 0 counts as done, so the flow looks for index 1, which is b. After b it looks for index
  // 2, finds none and completes, although c with index 3 has not run.
  flow->SetCompletedStepIndex(0);
  flow->ActivateTutorialFlow();
  EXPECT_THAT(Heard(), ElementsAre("watch b", "show b"));
  Tasks[1]->Done.Set(true);
  EXPECT_TRUE(flow->Info().Completed);

  const auto nothingLeft = Flow({0});
  nothingLeft->SetCompletedStepIndex(0);
  // Drops what the first flow has logged, so the next expectation sees the second flow alone.
  Heard();
  // No step has index 1, so activation completes the flow at once. The condition is cleared
  // although it was not watched.
  nothingLeft->ActivateTutorialFlow();
  EXPECT_THAT(Heard(), ElementsAre("clear a", "complete"));
}

TEST_F(FlowTest, SkipsAStepThatIsDoneAlready) {
  const auto flow = Flow({0, 1}, 10);
  // Has to be set before activation, because Configure reads it.
  Tasks[0]->IsDoneAlready = true;
  flow->ActivateTutorialFlow();
  // Step a is neither shown nor hidden, and b begins without a single scheduler update, so the
  // delay of 10 frames does not apply to a skipped step.
  EXPECT_THAT(Heard(), ElementsAre("watch a", "watch b", "show b"));
}

TEST_F(FlowTest, WaitsAsManyFramesAsAnExecutorAsksFor) {
  const auto flow = Flow({0, 1}, 2);
  flow->ActivateTutorialFlow();
  // The step is hidden at once; the delay of 2 lies between that and the next step. The first
  // update brings nothing new, the second begins b.
  Tasks[0]->Done.Set(true);
  Scheduler.Update();
  EXPECT_THAT(Heard(), ElementsAre("watch a", "show a", "hide a"));
  Scheduler.Update();
  EXPECT_THAT(Heard(), ElementsAre("watch b", "show b"));

  Tasks[1]->Done.Set(true);
  flow->Reset();
  // Empties the log after the reset, so that anything the two updates still set off would show.
  Heard();
  Scheduler.Update();
  Scheduler.Update();
  EXPECT_THAT(Heard(), IsEmpty());  // the delayed step never begins
}

TEST_F(FlowTest, CanBeCompletedWithStepsLeft) {
  const auto running = Flow({0});
  running->ActivateTutorialFlow();
  // A reset flow can still be completed: its condition is cleared and its complete action runs,
  // each once.
  running->Reset();
  running->Complete();
  EXPECT_THAT(Heard(), ElementsAre("watch a", "show a", "hide a", "clear a", "complete"));

  const auto waiting = Flow({0});
  const auto told = waiting->Completed().On([this] { Log.push_back("told"); });
  // This flow was not activated, so completing it is silent: no subscriber, no complete action and
  // no clearing, just the record.
  waiting->Complete();
  EXPECT_THAT(Heard(), IsEmpty());
  EXPECT_TRUE(Persistence.LoadTutorialInfoByType("Fly")->Completed);
}

TEST_F(FlowTest, ListensForAsLongAsItExists) {
  auto flow = Flow({0});
  auto also = std::make_unique<Condition>(Log, "crate");
  // The flow takes the condition over and configures it right away, without being activated.
  flow->Watch(std::move(also));
  engine::streams::Subject<> news;
  // The subscription now lives as long as the flow. Once the flow is destroyed, firing the subject
  // reaches nobody.
  flow->Keep(news.On([this] { Log.push_back("news"); }));
  news.Fire();
  EXPECT_THAT(Heard(), ElementsAre("watch crate", "news"));
  flow.reset();
  news.Fire();
  EXPECT_THAT(Heard(), IsEmpty());
}

TEST_F(FlowTest, ADamagedRecordCountsAsNone) {
  // The text breaks off in the middle of the object, so it cannot be parsed. Loading then gives
  // nothing and also removes the key.
  Prefs.SetValue("Tut - Fly", std::string("{\"Type\":"));
  EXPECT_FALSE(Persistence.LoadTutorialInfoByType("Fly"));
  EXPECT_FALSE(Prefs.HasKey("Tut - Fly"));
}

TEST_F(FlowTest, TheLastRecordOfATutorialCounts) {
  // Both stores must behave alike, so the same calls run against each. Without a record the step
  // is -1, one below the first index, and saving Harvest must leave Land's record as it was.
  InMemoryTutorialPersistenceManager memory;
  for (ITutorialPersistenceManager* store :
       std::initializer_list<ITutorialPersistenceManager*>{&Persistence, &memory}) {
    EXPECT_FALSE(store->LoadTutorialInfoByType("Land"));
    EXPECT_EQ(store->LoadTutorialStepByType("Land"), -1);
    store->SaveTutorialInfo({.Type = "Land", .CompletedStepIndex = 1});
    store->SaveTutorialInfo({.Type = "Harvest", .CompletedStepIndex = 5});
    store->SaveTutorialInfo({.Type = "Land", .CompletedStepIndex = 2, .Completed = true, .Data = "3"});
    EXPECT_EQ(store->LoadTutorialStepByType("Land"), 2);
    EXPECT_TRUE(store->LoadTutorialInfoByType("Land")->Completed);
    EXPECT_EQ(store->LoadTutorialInfoByType("Land")->Data, "3");
  }
}

TEST_F(FlowTest, AFlowCanWaitForOthersToComplete) {
  // Three types give three separate records. Tasks[0] belongs to the first flow because it is
  // created first. The last flow is also destroyed first, before the flows its condition points
  // to.
  const auto first = Flow({0}, 0, "First"), second = Flow({0}, 0, "Second"), last = Flow({0}, 0, "Last");
  auto condition = std::make_unique<AndCondition>();
  // All four parts must hold. The part without a flow counts as satisfied, or the last flow could
  // not start below.
  condition->AddCondition(std::make_unique<TutorialDidNotCompleteCondition>(Persistence, *last))
      .AddCondition(std::make_unique<TutorialCompletedCondition>(Persistence, nullptr))
      .AddCondition(std::make_unique<TutorialCompletedCondition>(Persistence, first.get()))
      .AddCondition(std::make_unique<TutorialCompletedCondition>(Persistence, second.get()));
  last->SetStartCondition(std::move(condition));
  second->Complete();  // the stored record says so
  last->Configure();
  EXPECT_FALSE(last->Running());

  // Replaces the action set by Flow(). The waiting flow must already be running when this is
  // called, as subscribers of Completed come before the action.
  first->SetCompleteAction([&] { EXPECT_TRUE(last->Running()); });
  first->ActivateTutorialFlow();
  Tasks[0]->Done.Set(true);
  EXPECT_TRUE(last->Running());
}

TEST_F(FlowTest, CombinedConditionsStaySatisfied) {
  // The returned pointers are valid for as long as the combined condition that owns the parts.
  const auto combine = [this](AUnaryCondition& both) {
    std::vector<Condition*> parts;
    for (const char* name : {"a", "b"}) {
      auto part = std::make_unique<Condition>(Log, name);
      parts.push_back(part.get());
      both.AddCondition(std::move(part));
    }
    both.Configure();
    return parts;
  };
  AndCondition all;
  const auto needed = combine(all);
  needed[0]->Done.Set(true);
  EXPECT_FALSE(all.Satisfied().Value());
  needed[1]->Done.Set(true);
  // Taking one part back after both were satisfied changes nothing: the result stays true.
  needed[0]->Done.Set(false);
  EXPECT_TRUE(all.Satisfied().Value());

  OrCondition any;
  const auto possible = combine(any);
  EXPECT_FALSE(any.Satisfied().Value());
  possible[1]->Done.Set(true);
  EXPECT_TRUE(any.Satisfied().Value());

  AndCondition late;  // one of its parts is satisfied before it listens
  auto done = std::make_unique<Condition>(Log, "c");
  done->Done.Set(true);
  int completions = 0;
  late.AddCondition(std::move(done)).SetComplete([&completions] { ++completions; });
  late.Configure();
  EXPECT_TRUE(late.Satisfied().Value());
  // The part was satisfied before Configure, and the action still runs exactly once.
  EXPECT_EQ(completions, 1);

  // Without parts the condition is not satisfied, unlike an empty "and" in logic, which is true.
  AndCondition none;
  none.Configure();
  EXPECT_FALSE(none.Satisfied().Value());
}

TEST_F(FlowTest, SeveralExecutorsRunAsOne) {
  ComplexExecutor both;
  both.AddExecutor(std::make_unique<Executor>(Log, "tip", 100))
      .AddExecutor(std::make_unique<Executor>(Log, "arrow", 0));
  both.Execute();
  both.Reset();
  EXPECT_THAT(Heard(), ElementsAre("show tip", "show arrow", "hide tip", "hide arrow"));
  // The delays of the parts, 100 and 0, are not passed on; the combined executor has its own, 0
  // until it is set.
  EXPECT_EQ(both.DelayFramesAfterReset(), 0);
  EXPECT_EQ(both.SetDelayFramesAfterReset(4).DelayFramesAfterReset(), 4);
}

}  // namespace
}  // namespace tutorial
