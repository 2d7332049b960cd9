/*
 * Moves a clock by hand and checks in which frame the scheduler runs each callback. Frames plays
 * whole frames: it counts, advances the clock, then calls Update and EndFrame. Note makes a
 * callback that writes down the current frame, so the expected lists are frame numbers. A step of
 * the default length is a thirtieth of a second, so 30 frames make one second.
 */
#include "engine/streams/Scheduler.h"

#include <gmock/gmock.h>

#include <string>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace engine::streams {
namespace {

using testing::ElementsAre;

// Remembers in which frame each callback ran; the first frame is 1.
class SchedulerTest : public testing::Test {
 protected:
  SchedulerTest() { clock.Advance(60); }  // after a stall game time and real time differ

  void Frames(int count, double seconds = Clock::FixedStep) {
    for (int i = 0; i < count; ++i) {
      // Counted before the scheduler runs, so callbacks see the number of the frame they run in.
      ++frame;
      clock.Advance(seconds);
      scheduler.Update();
      scheduler.EndFrame();
    }
  }
  auto Note(std::vector<int>& frames) {
    // Reads the frame when called, not when made, and holds the list by reference.
    return [&] { frames.push_back(frame); };
  }

  Clock clock;
  Scheduler scheduler{clock};
  int frame = 0;
  std::vector<int> seen, other;
};

TEST_F(SchedulerTest, CountsSecondsOfGameTime) {
  const Subscription once = scheduler.After(1, Note(seen));
  const Subscription again = scheduler.Every(0.5f, Note(other));
  Frames(30);
  EXPECT_THAT(seen, ElementsAre(30));
  EXPECT_FALSE(once.IsLive());
  EXPECT_TRUE(again.IsLive());
  clock.SetTimeScale(0);
  Frames(30);
  // Frames 31 to 60 added no game time. At double speed half a second takes 7.5 frames, so the
  // beats fall due at 67.5, 75, 82.5 and 90 and run in frames 68, 75, 83 and 90.
  clock.SetTimeScale(2);
  Frames(30);
  EXPECT_THAT(seen, ElementsAre(30));
  EXPECT_THAT(other, ElementsAre(15, 30, 68, 75, 83, 90));
}

TEST_F(SchedulerTest, RealTimeRunsOnWhileTheGameStandsStill) {
  const Subscription once = scheduler.AfterRealTime(1, Note(seen));
  const Subscription again = scheduler.EveryRealTime(1, Note(other));
  clock.SetTimeScale(0);
  Frames(60);
  EXPECT_THAT(seen, ElementsAre(30));
  EXPECT_THAT(other, ElementsAre(30, 60));
}

TEST_F(SchedulerTest, DropsTheBeatsOfAStall) {
  const Subscription again = scheduler.EveryRealTime(1, Note(seen));
  // An hour of missed beats gives one call. The beat keeps to whole seconds: frame 2 ends at
  // 3600.9 s, and frame 3 at 3601.1 s passes the next one. Counted from the stall, it would be due
  // only at 3601.5 s.
  Frames(1, 3600.5);
  Frames(1, 0.4);
  Frames(1, 0.2);
  EXPECT_THAT(seen, ElementsAre(1, 3));
}

TEST_F(SchedulerTest, AnIntervalOfNothingIsEveryFrame) {
  // A zero interval must not keep the scheduler busy within a single frame.
  const Subscription again = scheduler.Every(0, Note(seen));
  Frames(3);
  EXPECT_THAT(seen, ElementsAre(1, 2, 3));
}

TEST_F(SchedulerTest, CallsTheEarliestFirst) {
  std::string order;
  // All three are due within one frame. Time decides first, then the order of subscribing, which
  // puts a before b.
  const Subscription c = scheduler.After(0.3f, [&] { order += 'c'; });
  const Subscription a = scheduler.After(0.1f, [&] { order += 'a'; });
  const Subscription b = scheduler.After(0.1f, [&] { order += 'b'; });
  Frames(1, 0.32);
  EXPECT_EQ(order, "abc");
}

TEST_F(SchedulerTest, CountsFrames) {
  Frames(1);
  // Counting starts from the frame already played: one frame on is frame 2, three on is frame 4.
  const Subscription next = scheduler.AfterFrames(1, Note(seen));
  const Subscription third = scheduler.AfterFrames(3, Note(seen));
  const Subscription each = scheduler.EveryFrame(Note(other));
  Frames(3);
  EXPECT_THAT(seen, ElementsAre(2, 4));
  EXPECT_THAT(other, ElementsAre(2, 3, 4));
}

TEST_F(SchedulerTest, CountsEndsOfFrames) {
  Subscription end;
  // The callback runs in the Update of frame 2, and what it asks for at the end of the frame still
  // comes in frame 2.
  const Subscription update = scheduler.AfterFrames(2, [&] { end = scheduler.AtEndOfFrame(Note(seen)); });
  const Subscription fourth = scheduler.EveryFramesAtEnd(4, Note(other));
  Frames(9);
  EXPECT_THAT(seen, ElementsAre(2));
  EXPECT_THAT(other, ElementsAre(4, 8));
}

TEST_F(SchedulerTest, WhatACallbackStartsWaitsForTheNextFrame) {
  Subscription timer;
  // A std::function, because the callback has to name itself.
  std::function<void()> again = [&] {
    // A single timer has ended before its callback runs, so the callback may put a new one in its
    // place.
    EXPECT_FALSE(timer.IsLive());
    seen.push_back(frame);
    // Already due when made. Run in the same frame, it would start itself again without end.
    timer = scheduler.After(0, again);
  };
  timer = scheduler.After(0, again);
  Frames(3);
  EXPECT_THAT(seen, ElementsAre(1, 2, 3));
  timer.End();
  Frames(1);
  EXPECT_EQ(seen.size(), 3u);
}

TEST_F(SchedulerTest, AnErrorIsLoggedAndStopsNoOtherCallback) {
  const int errors = LoggedErrorCount();
  const Subscription bad = scheduler.EveryFrame([&] {
    // Noted before the error, so the list shows that the failing callback is called again in frame
    // 2; hence two logged errors.
    Note(seen)();
    throw Error("no");
  });
  const Subscription good = scheduler.EveryFrame(Note(other));
  Frames(2);
  EXPECT_THAT(seen, ElementsAre(1, 2));
  EXPECT_THAT(other, ElementsAre(1, 2));
  EXPECT_EQ(LoggedErrorCount(), errors + 2);
}

}  // namespace
}  // namespace engine::streams
