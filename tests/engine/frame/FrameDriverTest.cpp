/*
 * Checks how a frame is driven: the order of its phases, fixed physics steps, pausing, errors in
 * callbacks, and the services of a container. Callbacks append to seen, and the tests compare that
 * list with the expected order. Run takes its frames from a pace until Quit, while RunFrame runs a
 * single one, so a test can choose the length of a frame. The last two tests look at RealTimePace
 * alone, first with a made-up clock and then with the real one.
 */
#include "engine/frame/FrameDriver.h"

#include <gmock/gmock.h>

#include <string>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/frame/RealTimePace.h"
#include "engine/frame/ServiceCalls.h"

namespace engine::frame {
namespace {

using testing::ElementsAre;

class FrameDriverTest : public testing::Test {
 protected:
  // Writes the name of each phase that runs.
  void Watch(std::initializer_list<Phase> phases) {
    for (const Phase phase : phases)
      watchers.Add(driver.On(phase, "watcher", [this, phase] { seen.emplace_back(NameOf(phase)); }));
  }

  // The order matters: the scheduler needs the clock, and the driver needs both. The watchers come
  // last and so end first, while the driver and the list they write to still exist.
  Clock clock;
  streams::Scheduler scheduler{clock};
  FrameDriver driver{clock, scheduler};
  std::vector<std::string> seen;
  streams::Subscriptions watchers;
};

TEST_F(FrameDriverTest, KeepsTheOrderOfAFrame) {
  // Registered in a jumbled order, so the order seen must come from the driver and not from the
  // calls to On.
  Watch({Phase::EndOfFrame, Phase::Present, Phase::Gui, Phase::Gizmos, Phase::Draw, Phase::LateUpdate,
         Phase::Services, Phase::Scripts, Phase::AfterPhysics, Phase::Physics, Phase::BeforePhysics,
         Phase::Input, Phase::Quit});
  const Subscription timer = scheduler.EveryFrame([this] { seen.emplace_back("timer"); });
  SteppedPace pace;
  // Quits in the first phase of the first frame; the frame still runs to its end, and Quit follows
  // once.
  const Subscription quitter = driver.On(Phase::Input, "quitter", [this] { driver.Quit(); });
  driver.Run(pace);
  EXPECT_THAT(seen,
              ElementsAre("Input", "BeforePhysics", "Physics", "AfterPhysics", "Scripts", "timer", "Services",
                          "LateUpdate", "Draw", "Gizmos", "Gui", "Present", "EndOfFrame", "Quit"));
}

TEST_F(FrameDriverTest, PhysicsFollowsGameTime) {
  Watch({Phase::Physics});
  const auto stepsIn = [&](int frames, double seconds) {
    seen.clear();
    for (int i = 0; i < frames; ++i) driver.RunFrame(seconds);
    return seen.size();
  };
  // One step of time must give one step of physics 300 times over; rounding that adds up would
  // sooner or later give 0 or 2.
  for (int i = 0; i < 300; ++i) ASSERT_EQ(stepsIn(1, Clock::FixedStep), 1u) << "frame " << i;
  // Six frames of 1/60 s make 0.1 s, which is three steps of 1/30 s. Time shorter than a step has
  // to be carried from frame to frame, or there would be none.
  EXPECT_EQ(stepsIn(6, 1 / 60.0), 3u);
  EXPECT_EQ(stepsIn(1, 0.11), 3u);
  EXPECT_EQ(stepsIn(1, 60), 10u) << "a stall is cut to a third of a second";
  clock.LetWorldRest(true);
  // Time spent at rest isn't saved up: five seconds give no step here, and the 0.11 s after it
  // give just three.
  EXPECT_EQ(stepsIn(5, 1), 0u);
  clock.LetWorldRest(false);
  EXPECT_EQ(stepsIn(1, 0.11), 3u);
  clock.SetTimeScale(0);
  EXPECT_EQ(stepsIn(5, 1), 0u);
}

TEST_F(FrameDriverTest, WhilePausedOnlyInputIsRead) {
  Watch({Phase::Scripts, Phase::Quit});
  SteppedPace pace;
  int inputs = 0;
  const Subscription player = driver.On(Phase::Input, "player", [&] {
    ++inputs;
    if (inputs == 2) driver.IsPaused.Set(true);  // in the middle of a frame, which still ends
    if (inputs == 3000) driver.IsPaused.Set(false);
    if (inputs == 3001) driver.Quit();
  });
  driver.Run(pace);
  // Scripts run in frames 1, 2 and 3001. Frame 2 ends although it was paused midway, and frame
  // 3000, which lifts the pause, still goes no further than input.
  EXPECT_THAT(seen, ElementsAre("Scripts", "Scripts", "Scripts", "Quit"));
  EXPECT_NEAR(clock.RealTime(), 100, 0.1) << "the calendar goes on";
  EXPECT_LT(clock.Time(), 0.5);
}

TEST_F(FrameDriverTest, AnErrorCostsOneCallbackAndIsLogged) {
  std::vector<LogLine> lines;
  const Subscription log = OnLog([&](const LogLine& line) { lines.push_back(line); });
  const Subscription bad = driver.On(Phase::AfterPhysics, "bridge", [&] {
    seen.emplace_back("bad");
    throw Error("the rope is torn");
  });
  Watch({Phase::AfterPhysics, Phase::Scripts});
  driver.RunFrame();
  driver.RunFrame();
  // The failing callback comes before the watcher of the same phase, which runs all the same. It
  // isn't removed either, as the second frame shows.
  EXPECT_THAT(seen, ElementsAre("bad", "AfterPhysics", "Scripts", "bad", "AfterPhysics", "Scripts"));
  ASSERT_EQ(lines.size(), 2u);
  EXPECT_EQ(lines[0].Text, "bridge: the rope is torn");
  EXPECT_EQ(lines[0].Type, LogType::Exception);
}

TEST_F(FrameDriverTest, CallersMayComeAndGoWithinTheirPhase) {
  Subscription late, gone;
  const Subscription early = driver.On(Phase::Scripts, "early", [&] {
    // Ends a callback whose turn is still to come in this phase, so it must be skipped, while the
    // one added next must run in the same phase.
    gone.End();
    if (!late.IsLive()) late = driver.On(Phase::Scripts, "late", [&] { seen.emplace_back("late"); });
  });
  gone = driver.On(Phase::Scripts, "gone", [&] { seen.emplace_back("gone"); });
  driver.RunFrame();
  EXPECT_THAT(seen, ElementsAre("late"));
}

TEST_F(FrameDriverTest, AFrameCannotRunInsideAnother) {
  const int errors = LoggedErrorCount();
  const Subscription nested = driver.On(Phase::Scripts, "nested", [&] { driver.RunFrame(); });
  // The inner call fails as an error of its callback. The second frame shows that the driver can
  // still run afterwards.
  driver.RunFrame();
  driver.RunFrame();
  EXPECT_EQ(LoggedErrorCount(), errors + 2);
}

// Takes part in each kind of service call and notes its name with the call, so a single list shows
// both the order of phases and the order of services within one.
struct Everything : compose::ITickable,
                    compose::ILateTickable,
                    compose::IFixedTickable,
                    compose::ILateFixed,
                    compose::IGuiRenderable,
                    compose::IGizmoRenderable {
  Everything(std::vector<std::string>& seen, std::string name) : Seen(seen), Name(std::move(name)) {}
  void Tick() override { Seen.push_back(Name + " tick"); }
  void LateTick() override { Seen.push_back(Name + " late"); }
  void FixedTick() override { Seen.push_back(Name + " fixed"); }
  void LateFixed() override { Seen.push_back(Name + " late fixed"); }
  void GuiRender() override { Seen.push_back(Name + " gui"); }
  void GizmoRender() override { Seen.push_back(Name + " gizmo"); }
  std::vector<std::string>& Seen;
  std::string Name;
};

TEST_F(FrameDriverTest, CallsTheServicesOfAContainerWhileItIsDriven) {
  using namespace compose;
  Container game("the game scene");
  const auto bind = [&](std::string name) {
    return game.Cached<Everything>(std::ref(seen), name)
        .As<ITickable, ILateTickable, IFixedTickable, ILateFixed, IGuiRenderable, IGizmoRenderable>();
  };
  bind("a");
  // The lower order puts b before a in each phase, though it was bound later.
  bind("b").Order(-1);
  game.Start();
  {
    const ServiceCalls calls(driver, game);
    driver.RunFrame();
  }
  // The calls ended with the block above, so this frame must add nothing to the twelve entries.
  driver.RunFrame();
  EXPECT_THAT(seen, ElementsAre("b fixed", "a fixed", "b late fixed", "a late fixed", "b tick", "a tick",
                                "b late", "a late", "b gizmo", "a gizmo", "b gui", "a gui"));
}

TEST(RealTimePaceTest, KeepsTheBeatThroughSmallDelays) {
  double now = 100;
  RealTimePace pace({.Now = [&] { return now; }, .SleepUntil = [&](double moment) { now = moment; }});
  constexpr double Step = Clock::FixedStep;

  now += 0.01;  // a frame's work
  EXPECT_EQ(pace.WaitForFrame(), Step);
  EXPECT_DOUBLE_EQ(now, 100 + Step);
  // Wakes 0.01 s after the second beat. The next wait therefore sleeps that much less and ends at
  // 100 + 3 steps, instead of moving the beat.
  now += Step + 0.01;
  EXPECT_EQ(pace.WaitForFrame(), Step);
  EXPECT_EQ(pace.WaitForFrame(), Step);
  EXPECT_DOUBLE_EQ(now, 100 + 3 * Step) << "the delay has been made up for";

  now += 2;  // a long one
  // Too late to make up for: the whole 2 s since the last beat are told at once, and the beat
  // starts anew from 102 + 3 steps.
  EXPECT_DOUBLE_EQ(pace.WaitForFrame(), 2);
  EXPECT_EQ(pace.WaitForFrame(), Step);
  EXPECT_DOUBLE_EQ(now, 102 + 4 * Step);
}

TEST(RealTimePaceTest, SleepsForTheRestOfTheFrame) {
  RealTimePace pace;
  const auto start = std::chrono::steady_clock::now();
  double told = 0;
  for (int i = 0; i < 6; ++i) told += pace.WaitForFrame();
  const double passed = std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
  // Six steps of 1/30 s are 0.2 s, with 5 ms of leeway. The time told may not run ahead of the
  // time that passed.
  EXPECT_GE(passed, 0.195);
  EXPECT_LE(told, passed + 0.002);
}

}  // namespace
}  // namespace engine::frame
