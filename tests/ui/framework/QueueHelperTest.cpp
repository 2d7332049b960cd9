/*
 * Tests a queue that runs actions one after another with a pause between them. Say notes an
 * action's name and the time at which it ran, and Run moves the clock and updates the scheduler in
 * small steps, so each test compares a timetable.
 */
#include "ui/framework/QueueHelper.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace ui {
namespace {

using testing::ElementsAre;
using testing::Pair;

struct QueueHelperTest : testing::Test {
  // Notes when it runs, in whole seconds.
  IQueueHelper::Action Say(std::string what) {
    return [this, what = std::move(what)] { Said.emplace_back(what, std::lround(Clock.Time())); };
  }
  void Run(float seconds) {
    // An eighth of a second is exact in binary, so the steps add up without error. The margin of
    // 0.01 keeps rounding in the end time from adding a step.
    for (const double end = Clock.Time() + seconds; Clock.Time() < end - 0.01;) {
      Clock.Advance(0.125);
      Scheduler.Update();
    }
  }

  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  QueueHelper Queue{Scheduler};
  std::vector<std::pair<std::string, long>> Said;
};

TEST_F(QueueHelperTest, KeepsTheDistanceOfTheFirst) {
  Queue.AddToQueue(Say("a"), 2);
  Queue.AddToQueue(Say("b"), 5);
  Queue.AddToQueue(nullptr, 5);
  Queue.AddToQueue(Say("c"), 5);
  Run(20);
  Queue.AddToQueue(Say("d"), 1);
  // The distance of 2 given with "a" holds for the whole run, not the later 5. The null action
  // uses up the turn at 4, so "c" comes at 6. By 20 the queue is empty and "d" runs at once.
  EXPECT_THAT(Said, ElementsAre(Pair("a", 0), Pair("b", 2), Pair("c", 6), Pair("d", 20)));
}

TEST_F(QueueHelperTest, WhatAnActionAddsWaitsForItsTurn) {
  // The first action runs inside AddToQueue, so "answer" is queued before the second action is
  // added. The turns are then "answer" at 2, the second action at 4 and its "echo" at 6.
  Queue.AddToQueue([this] { Queue.AddToQueue(Say("answer"), 1); }, 2);
  Queue.AddToQueue([this] { Queue.AddToQueue(Say("echo"), 1); }, 2);
  Run(10);
  EXPECT_THAT(Said, ElementsAre(Pair("answer", 2), Pair("echo", 6)));
}

TEST_F(QueueHelperTest, AfterAResetTheRestFollowsTheNext) {
  Queue.AddToQueue(Say("a"), 2);
  Queue.AddToQueue(Say("b"), 2);
  // Reset stops the timing but keeps "b" waiting. The next action added runs at once, at 5, ahead
  // of "b", and its distance of 3 brings "b" at 8.
  Queue.Reset();
  Run(5);
  Queue.AddToQueue(Say("c"), 3);
  Run(5);
  EXPECT_THAT(Said, ElementsAre(Pair("a", 0), Pair("c", 5), Pair("b", 8)));
}

TEST_F(QueueHelperTest, WaitsForItsConditionAndForTheOthers) {
  bool isCalm = false;
  Queue.AddToQueueCondition(
      Say("a"), [&] { return isCalm; }, 2);
  Queue.AddToQueueCondition(
      Say("b"), [&] { return isCalm; }, 2);
  Run(3);
  // Both conditions hold from here on, but "b" still keeps its distance of 2 from "a".
  isCalm = true;
  Run(10);
  EXPECT_THAT(Said, ElementsAre(Pair("a", 3), Pair("b", 5)));
}

}  // namespace
}  // namespace ui
