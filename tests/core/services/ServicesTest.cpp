/*
 * Tries small building blocks of the game on their own, from weighted choice and countdown to
 * object pool and state machine. Chance and time are replaced by values the tests set, so results
 * can be compared exactly. The countdown fixture moves a clock and its scheduler together and
 * writes down what the timer tells; several other tests use small local types that record which of
 * their methods ran.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/services/EngineRandomProvider.h"
#include "core/services/IntervalExecuteSystem.h"
#include "core/services/IntervalTimeManager.h"
#include "core/services/LayerMasks.h"
#include "core/services/ObjectPool.h"
#include "core/services/ProcessorChain.h"
#include "core/services/StateMachine.h"
#include "core/services/WeightUtils.h"

namespace core {
namespace {

using testing::ElementsAre;

struct Chance {
  char Name;
  float Weight;
};

struct FixedDraw : IRandomProvider {
  explicit FixedDraw(float share) : Share(share) {}
  float Value() override { return Share; }
  int Range(int min, int) override { return min; }
  float Range(float min, float max) override { return min + (max - min) * Share; }
  engine::Vector2 GetNormalizedVector2() override { return {}; }
  float Share;
};

TEST(WeightedPick, FollowsTheWeightsAndNeverDrawsAZero) {
  // The zero at the end matters: a draw of the full total must settle on b, the last entry that
  // has a weight.
  const std::vector<Chance> chances{{'a', 1}, {'-', 0}, {'b', 1}, {'-', 0}};
  const auto draw = [&](float share) {
    FixedDraw random(share);
    return GetByWeight(chances, random).Name;
  };
  EXPECT_EQ(draw(0), 'a');
  // The weights sum to 2, so 0.49 falls at 0.98 and belongs to a, while 0.5 falls at 1.0, where b
  // begins.
  EXPECT_EQ(draw(0.49f), 'a');
  EXPECT_EQ(draw(0.5f), 'b');
  EXPECT_EQ(draw(1), 'b');  // a draw that equals the total takes the last one
}

TEST(WeightedPick, FailsOnlyWhenThereIsNothingToChoose) {
  FixedDraw random(0);
  const std::vector<Chance> none, zero{{'-', 0}};
  EXPECT_THROW(GetByWeight(none, random), engine::Error);
  EXPECT_THROW(GetByWeight(zero, random), engine::Error);
}

struct CountDownTest : testing::Test {
  void Wait(double seconds, double frame = engine::Clock::FixedStep) {
    // Update follows each Advance so that the timer sees the new time. The loop can pass the end
    // by a part of a frame.
    for (const double end = Clock.RealTime() + seconds; Clock.RealTime() < end;) {
      Clock.Advance(frame);
      Scheduler.Update();
    }
  }

  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  IntervalTimeManager Timer{Scheduler, Clock};
  std::vector<std::string> Told;
  const engine::Subscription Remain = Timer.RemainTimeUpdated().On(
      [this](const engine::TimeSpan& left) { Told.push_back(engine::ToText(left.TotalSeconds())); });
  const engine::Subscription Elapsed = Timer.Elapsed().On([this] {
    Told.push_back("over");
    End = Clock.RealTime();
  });
  double End = 0;
};

TEST_F(CountDownTest, TellsWhatIsLeftAfterEachSecond) {
  // The timer takes off whole seconds until nothing is left, so 2.5 ends at -0.5; "over" follows
  // one second after that last figure.
  const std::pair<double, std::vector<std::string>> cases[] = {
      {3, {"3", "2", "1", "0", "over"}},
      {2.5, {"2.5", "1.5", "0.5", "-0.5", "over"}},
      {0, {"0", "over"}},
  };
  for (const double frame : {1 / 30.0, 0.7})  // the long ones come late for most seconds
    for (const auto& [seconds, told] : cases) {
      const double start = Clock.RealTime();
      Timer.StartTimer(engine::TimeSpan::FromSeconds(seconds));
      Wait(10, frame);
      EXPECT_EQ(std::exchange(Told, {}), told) << "in frames of " << frame << " s";
      // The first entry is told at the start, so five entries mean four steps of one second; the
      // end may come up to one frame late.
      EXPECT_NEAR(End - start, static_cast<double>(told.size()) - 1, frame);
    }
}

TEST_F(CountDownTest, BeginsAnewWhenAsked) {
  Timer.StartTimer(engine::TimeSpan::FromSeconds(10));
  Wait(1.1);
  // By now the first countdown has told 10 and 9. Starting again must end it, or its 8 would
  // appear among the new figures.
  Timer.StartTimer(engine::TimeSpan::FromSeconds(2));
  Wait(10);
  EXPECT_THAT(Told, ElementsAre("10", "9", "2", "1", "0", "over"));
}

TEST_F(CountDownTest, GoesOnWhileTheWindowIsMinimised) {
  Timer.StartTimer(engine::TimeSpan::FromSeconds(60));
  // One frame of 50 s does not tell the missed seconds one by one: 10 comes once, and 9 follows a
  // second later.
  Wait(50, 50);
  Wait(1.1);
  EXPECT_THAT(Told, ElementsAre("60", "10", "9"));
}

TEST(Chain, RunsInOrderUntilAProcessorEndsIt) {
  using Words = ProcessorChain<int, std::vector<int>>;
  struct Step : Words::Processor {
    Step(int number, bool goesOn) : Number(number), GoesOn(goesOn) {}
    void DoProcess(const int& request, std::vector<int>& response, Words& chain) override {
      response.push_back(request + Number);
      // The chain keeps its own position, so a step goes on by calling the chain again; a step
      // that does not call it ends the run.
      if (GoesOn) chain.DoProcess(request, response);
    }
    int Number;
    bool GoesOn;
  } first(1, true), second(2, false), third(3, true);
  Words chain;
  chain.AddProcessor(first).AddProcessor(second).AddProcessor(first).AddProcessor(third);
  std::vector<int> answer;
  chain.DoProcess(10, answer);
  // Puts the chain back to its first processor, so the request 20 gives 21 and 22.
  chain.Reset();
  chain.DoProcess(20, answer);
  EXPECT_THAT(answer, ElementsAre(11, 12, 21, 22));
}

TEST(Pool, KeepsSoManyAndHandsOutTheOldest) {
  struct Cup : IPoolable {
    void Reset() override { Content = 0; }
    int Content = 7;
  };
  struct Cups : AbstractPool<Cup> {
    using AbstractPool::AbstractPool;
    std::unique_ptr<Cup> NewObject() override { return std::make_unique<Cup>(); }
  } cups(2);
  std::vector<std::unique_ptr<Cup>> used;
  for (int i = 0; i < 3; ++i) used.push_back(cups.Obtain());
  const Cup* const oldest = used.front().get();
  cups.FreeAll(std::move(used));
  EXPECT_EQ(cups.Count(), 2);
  const auto next = cups.Obtain();
  // Three cups came back to a pool for two. The first one returned is among those kept and is
  // handed out first, with its content reset from 7 to 0.
  EXPECT_EQ(next.get(), oldest);
  EXPECT_EQ(next->Content, 0);
  EXPECT_THROW(cups.Free(nullptr), engine::Error);
}

TEST(States, LeaveAndEnterOnlyWhenTheStateChanges) {
  struct Walk : IFsmState<std::string, int> {
    explicit Walk(int key) : Key(key) {}
    int State() const override { return Key; }
    void Enter(std::string& told) override { told += "+" + std::to_string(Key); }
    void Execute(std::string& told) override { told += "." + std::to_string(Key); }
    void Exit(std::string& told) override { told += "-" + std::to_string(Key); }
    int Key;
  } one(1), two(2);
  StateMachine<std::string, int> machine({&one, &two});
  std::string told;
  machine.Execute(1, 1, told);
  // Going from 1 to 2 leaves the old state, enters the new one and then executes it; from 1 to 1
  // there is just the execution.
  machine.Execute(1, 2, told);
  EXPECT_EQ(told, ".1-1+2.2");
  EXPECT_THROW(machine.Execute(2, 3, told), engine::Error);
}

TEST(Masks, CoverTheNamedLayersOnly) {
  const engine::scene::Layers known = GameLayers();
  const LayerMasks masks(known);
  EXPECT_EQ(masks.All, known.MaskOf({"Default", "Player", "Interactable", "Ground", "Floor", "Ai"}));
  EXPECT_EQ(masks.GroundAndFloor, known.MaskOf({"Ground", "Floor"}));
}

TEST(IntervalSystem, CatchesUpAfterALongFrame) {
  struct Watch : ITimeProvider {
    float Time() const override { return 0; }
    float DeltaTime() const override { return Delta; }
    float FixedDeltaTime() const override { return 0; }
    float TimeScale() const override { return 1; }
    float Delta = 0;
  } time;
  struct Second : IntervalExecuteSystem {
    explicit Second(Watch& time) : IntervalExecuteSystem(time, 1) {}
    void UpdateInterval() override { ++Count; }
    int Count = 0;
  } system(time);
  const auto run = [&](float delta) {
    time.Delta = delta;
    system.Execute();
    return std::exchange(system.Count, 0);
  };
  // Braces evaluate the runs from left to right, and the remainder carries over: 0.75 gives none,
  // 1.5 gives one and leaves 0.5, 3.0 gives three and leaves nothing, then two halves make one.
  EXPECT_THAT((std::vector{run(0.75f), run(0.75f), run(2.5f), run(0.5f), run(0.5f)}),
              ElementsAre(0, 1, 3, 0, 1));
}

}  // namespace
}  // namespace core
