/*
 * Runs jobs in two halves: work on another thread, then a handler for its result on the thread
 * that owns the Background. Finish stands in for the frames of a program: it starts and ends jobs
 * until none is left and returns true, or gives up after the given seconds and returns false.
 * Because handlers run on the test's own thread, the lists and counters they fill need no lock.
 */
#include "engine/threads/Background.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <latch>
#include <vector>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace engine::threads {
namespace {

using testing::ElementsAre;

TEST(Background, WorksElsewhereAndEndsOnTheMainThread) {
  Background background;
  std::thread::id worked, ended;
  bool started = false;
  background.Run(
      [&] {
        started = true;
        worked = std::this_thread::get_id();
        return std::string("{\"Day\":3}");
      },
      [&](const std::string& text) {
        EXPECT_EQ(text, "{\"Day\":3}");
        ended = std::this_thread::get_id();
      });
  // Gives a job that starts too early the time to show itself.
  std::this_thread::sleep_for(std::chrono::milliseconds(5));
  EXPECT_FALSE(started);  // only a frame starts it
  EXPECT_TRUE(background.Finish(10));
  EXPECT_EQ(ended, std::this_thread::get_id());
  EXPECT_NE(worked, ended);
  // A default id belongs to no thread, so this shows that the work ran at all.
  EXPECT_NE(worked, std::thread::id());
}

TEST(Background, RunsTwoCallsOfOneFrameAtTheSameTime) {
  Background background;
  std::latch both(2);
  int ended = 0;
  // Each job waits at the latch for the other. Run one after the other, the first would not get
  // past it.
  for (int i = 0; i < 2; ++i) background.Run([&] { both.arrive_and_wait(); }, [&] { ++ended; });
  EXPECT_TRUE(background.Finish(10));
  EXPECT_EQ(ended, 2);
}

TEST(Background, TellsTheOwnerWhatWentWrongOrLogsIt) {
  Background background;
  std::vector<std::string> heard;
  const auto listening = OnLog([&](const LogLine& line) { heard.push_back(line.Text); });
  // The return type is written out because a body that only throws would give void, and the
  // handler takes an int.
  const auto fail = []() -> int { throw Error("disk full"); };
  const auto never = [](int) { ADD_FAILURE(); };
  // With a handler of its own the error isn't logged too: the list at the end has room for just
  // one line about the full disk.
  background.Run(fail, never, [&](const std::exception_ptr& error) {
    EXPECT_THROW(std::rethrow_exception(error), Error);
    heard.push_back("told");
  });
  EXPECT_TRUE(background.Finish(10));
  background.Run(fail, never);
  // An error in the second half has no handler to go to, so it is logged, and the next job still
  // ends.
  background.Run([] {}, [] { throw Error("in the end"); });
  background.Run([] {}, [&] { heard.push_back("next"); });
  EXPECT_TRUE(background.Finish(10));
  EXPECT_THAT(heard, testing::UnorderedElementsAre("told", testing::HasSubstr("disk full"),
                                                   testing::HasSubstr("in the end"), "next"));
}

TEST(Background, FinishesWhatResultsLeadTo) {
  Background background;
  std::string saved;
  background.Run([] { return std::string("encoded"); },
                 [&](std::string text) {
                   // Started from a handler while Finish is waiting, so Finish has to count it as
                   // well. The work copies the text, since the handler's own is gone by the time
                   // it runs.
                   background.Run([=] { return text + ", written"; }, [&](std::string end) { saved = end; });
                 });
  EXPECT_TRUE(background.Finish(10));
  EXPECT_EQ(saved, "encoded, written");
}

TEST(Background, AResultMayFinishAllOtherJobs) {
  Background background;
  std::vector<int> ended;
  background.Run([] {},
                 [&] {
                   background.Run([] {}, [&] { ended.push_back(3); });
                   // Finishes the other jobs from within a handler. It must not wait for the job
                   // it is called from, which can't end before it returns.
                   EXPECT_TRUE(background.Finish(10));
                   ended.push_back(1);
                 });
  background.Run([] {}, [&] { ended.push_back(2); });
  EXPECT_TRUE(background.Finish(10));
  EXPECT_THAT(ended, testing::UnorderedElementsAre(1, 2, 3));
  // 2 and 3 may come in either order, but both come before the handler that waited for them.
  EXPECT_EQ(ended.back(), 1);
}

TEST(Background, DoesNotWaitForEverNorLeaveAThreadBehind) {
  // Declared outside the block, since the work may use them until the destructor returns.
  std::atomic<bool> release = false, ended = false;
  {
    Background background;
    background.Run(
        [&] {
          while (!release) std::this_thread::yield();
          ended = true;
        },
        [] { ADD_FAILURE(); });
    EXPECT_FALSE(background.Finish(0.02));
    // Needed before the block ends: the destructor waits for the thread, which spins until this is
    // set. The handler isn't called any more.
    release = true;
  }
  EXPECT_TRUE(ended);
}

}  // namespace
}  // namespace engine::threads
