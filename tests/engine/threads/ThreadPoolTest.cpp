/*
 * Tries the pool, the queue to the main thread and the repeating timer with real threads and real
 * time. Pool work runs on worker threads, MainThread keeps what they post until Poll runs it on
 * the calling thread, and RepeatingTimer sends its ticks through a pool. Latches fix the order
 * where a test depends on it, and the sleeps leave time for things that should not happen.
 */
#include "engine/threads/ThreadPool.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <atomic>
#include <latch>
#include <optional>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/threads/MainThread.h"
#include "engine/threads/RepeatingTimer.h"

namespace engine::threads {
namespace {

using std::chrono::milliseconds;

TEST(ThreadPool, RunsWorkAtOnceOrLaterAndGoesOnAfterAnError) {
  // With one worker the jobs run one by one, so the plain vector needs no lock. The latch makes it
  // readable here afterwards.
  ThreadPool pool(1);
  std::vector<int> ran;
  std::latch last(1);
  const auto start = std::chrono::steady_clock::now();
  // Handed in first but due 30 ms later, so it ends up last.
  pool.RunAfter(0.03, [&] {
    ran.push_back(3);
    last.count_down();
  });
  pool.Run([&] {
    ran.push_back(1);
    // The only worker has to survive this, or 2 and 3 would not run.
    throw Error("no");
  });
  pool.Run([&] { ran.push_back(2); });
  last.wait();
  EXPECT_THAT(ran, testing::ElementsAre(1, 2, 3));
  EXPECT_GE(std::chrono::steady_clock::now() - start, milliseconds(30));
}

TEST(ThreadPool, AtTheEndWaitsForWhatRunsAndDropsTheRest) {
  std::latch begun(1), mayEnd(1);
  std::atomic<int> ran = 0;
  const auto owned = std::make_shared<int>();
  // Outside the block, so that it is joined after the pool is gone but before the latches are.
  std::jthread ending;
  {
    ThreadPool pool(1);
    pool.Run([&] {
      begun.count_down();
      mayEnd.wait();
      ++ran;
    });
    // These queue behind the blocked worker. Each holds a share of owned, so the count at the end
    // shows whether dropped jobs were destroyed too.
    for (int i = 0; i < 10; ++i) pool.Run([&, owned] { ++ran; });
    // Without this the first job might still be waiting when the pool ends, and be dropped with
    // the rest.
    begun.wait();
    EXPECT_FALSE(pool.Finish(0.01));
    // Ends the job while the pool's destructor waits for it.
    ending = std::jthread([&] {
      std::this_thread::sleep_for(milliseconds(200));
      mayEnd.count_down();
    });
  }
  EXPECT_EQ(ran, 1);
  EXPECT_EQ(owned.use_count(), 1);
}

TEST(MainThread, RunsWhatWasPostedInTheNextFrameInOrder) {
  MainThread main;
  ThreadPool pool(1);
  std::vector<int> ran;
  for (int i = 0; i < 3; ++i)
    pool.Run([&, i] {
      main.Post([&, i] {
        ran.push_back(i);
        // Posted while Poll runs, so it waits for the next Poll instead of making this one longer.
        if (i == 0) main.Post([&] { ran.push_back(9); });
        if (i == 1) throw Error("must not stop the next one");
      });
    });
  // All three posts have been made once this returns. They stay in the order of the jobs because
  // the pool has one worker.
  EXPECT_TRUE(pool.Finish(10));
  EXPECT_TRUE(ran.empty());
  main.Poll();
  EXPECT_THAT(ran, testing::ElementsAre(0, 1, 2));
  main.Poll();
  EXPECT_THAT(ran, testing::ElementsAre(0, 1, 2, 9));
}

TEST(RepeatingTimer, TicksAgainAndAgainButNeverTwiceAtOnce) {
  ThreadPool pool;
  std::atomic<int> running = 0, ticks = 0, together = 0;
  {
    // A tick takes 5 ms but is due every 2 ms, so ticks would overlap if one didn't wait for the
    // other.
    RepeatingTimer timer(pool, 0.002, [&] {
      if (++running > 1) ++together;
      std::this_thread::sleep_for(milliseconds(5));
      --running;
      ++ticks;
    });
    // The first tick comes after one interval, not from the constructor.
    EXPECT_EQ(ticks, 0);
    while (ticks < 4) std::this_thread::yield();
  }
  const int atEnd = ticks;
  // The destructor waited for a tick in progress. Five more intervals then show that none follows.
  EXPECT_EQ(running, 0);
  std::this_thread::sleep_for(milliseconds(10));
  EXPECT_EQ(ticks, atEnd);
  EXPECT_EQ(together, 0);
}

TEST(RepeatingTimer, MayEndItself) {
  ThreadPool pool;
  std::optional<RepeatingTimer> timer;
  std::latch made(1), ended(1);
  std::atomic<int> ticks = 0;
  timer.emplace(pool, 0.001, [&] {
    // A tick may come before emplace has returned, and must not reset an optional that is still
    // being filled.
    made.wait();
    ++ticks;
    // Destroys the timer from its own tick. The destructor can't wait for this tick, or it would
    // wait for itself.
    timer.reset();
    ended.count_down();
  });
  made.count_down();
  ended.wait();
  std::this_thread::sleep_for(milliseconds(10));
  EXPECT_EQ(ticks, 1);
}

}  // namespace
}  // namespace engine::threads
