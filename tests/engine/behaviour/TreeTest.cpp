/*
 * Runs behaviour trees tick by tick and checks, through a log, which tasks were begun, asked and
 * ended, and what the tree answered. A test first describes its tree through the builder, and the
 * first tick builds it. The fixture's tasks look up their answer at the moment they are asked, so
 * a test can change it between two ticks of the same tree.
 */
#include <gmock/gmock.h>

#include <map>

#include "engine/base/Errors.h"
#include "engine/behaviour/TreeBuilder.h"

namespace engine::behaviour {
namespace {

// Asks its earlier children again on every tick, as games do to notice that things have changed.
struct Watchful : Composite {
  Status Update() override {
    for (std::size_t i = 0; i < _children.size(); ++i) {
      // Children before the busy one are reset so that they run from their beginning again. The
      // busy one is left alone and goes on where it was.
      if (i < _current) _children[i]->Reset();
      const Status status = _children[i]->Update();
      if (status == Status::Continue) _current = i;
      if (status != Status::Success) return status;
    }
    return Status::Success;
  }
};

struct TreeTest : testing::Test {
  Random Chance;
  TreeBuilder Builder{Chance};
  std::unique_ptr<Tree> Built;
  // A name not yet in the map is added by operator[] with the zero value of Status, so the tests
  // rely on that value being Success.
  std::map<std::string, Status> Answers;  // Success, unless a test says otherwise
  std::string Log;

  // Adds a task that logs its life: "a( " when it is begun, "a " whenever it is asked and ") "
  // when it is ended. The name is copied into the callbacks because they outlive this call.
  TreeBuilder& Task(std::string name) {
    return Builder.Do(
        name, [=, this] { Log += name + "( "; }, [=, this] { return Log += name + " ", Answers[name]; },
        [=, this] { Log += ") "; });
  }
  // The tree is built only once, so tasks added after the first tick have no part in it. The log
  // is cleared first and thus tells of a single tick.
  std::string Tick() {
    if (!Built) Built = Builder.Build();
    Log.clear();
    const Status status = Built->Tick();
    return Log + (status == Status::Success ? "yes" : status == Status::Failure ? "no" : "...");
  }
};

TEST_F(TreeTest, ASequenceGoesOnWithTheBusyChildAndThenBeginsAnew) {
  Builder.Sequence("sequence");
  Task("a");
  Task("b");
  Task("c").End();
  Answers["b"] = Status::Continue;
  EXPECT_EQ(Tick(), "a( a ) b( b ...");
  EXPECT_EQ(Tick(), "b ...");
  Answers["b"] = Status::Failure;
  EXPECT_EQ(Tick(), "b ) no");
  Answers["b"] = Status::Success;
  EXPECT_EQ(Tick(), "a( a ) b( b ) c( c ) yes");
}

TEST_F(TreeTest, ASelectorTakesTheFirstChildThatDoesNotFail) {
  Builder.Selector("selector");
  Task("a");
  Task("b");
  Task("c").End();
  Answers = {{"a", Status::Failure}, {"b", Status::Continue}, {"c", Status::Failure}};
  EXPECT_EQ(Tick(), "a( a ) b( b ...");
  Answers["b"] = Status::Failure;
  EXPECT_EQ(Tick(), "b ) c( c ) no");
}

TEST_F(TreeTest, ARandomSelectorChangesTheOrderWithEachRoundOnly) {
  Builder.RandomSelector("selector random");
  for (const char* name : {"a", "b", "c", "d"}) {
    Task(name);
    Answers[name] = Status::Failure;
  }
  Builder.End();
  std::map<std::string, int> first;
  for (int round = 0; round < 400; ++round) {
    const std::string name = Tick().substr(0, 1);
    ++first[name];
    // Four entries of seven letters: a round asks four children before it fails.
    EXPECT_EQ(Log.size(), 4 * std::string("a( a ) ").size());
  }
  for (const auto& [name, times] : first) EXPECT_NEAR(times, 100, 40) << name;
  for (auto& [name, answer] : Answers) answer = Status::Continue;
  const std::string busy = Tick().substr(0, 1);
  // While a child is busy the order is not drawn anew, and the child is asked without being begun
  // again.
  for (int i = 0; i < 20; ++i) EXPECT_EQ(Tick(), busy + " ...");
}

TEST_F(TreeTest, DecoratorsChangeTheAnswerOfTheirChild) {
  struct Case {
    Status Child, Inverted, Kept;
  };
  for (const auto& [child, inverted, kept] : {Case{Status::Success, Status::Failure, Status::Success},
                                              {Status::Failure, Status::Success, Status::Success},
                                              {Status::Continue, Status::Continue, Status::Continue}}) {
    const auto answer = [status = child] { return status; };
    EXPECT_EQ(TreeBuilder(Chance).Inverter("not").Do("a", answer).End().Build()->Tick(), inverted);
    EXPECT_EQ(TreeBuilder(Chance).AlwaysSucceed("try").Do("a", answer).End().Build()->Tick(), kept);
  }
}

TEST_F(TreeTest, OwnCompositesMayResetOneChildAndAskItAgainInTheSameTick) {
  Builder.Open("watchful", std::make_unique<Watchful>()).Sequence("first");
  Task("a");
  Task("b").End();
  Task("c").End();
  Answers["c"] = Status::Continue;
  EXPECT_EQ(Tick(), "a( a ) b( b ) c( c ...");
  EXPECT_EQ(Tick(), "a( a ) b( b ) c ...");
  Answers["b"] = Status::Continue;
  EXPECT_EQ(Tick(), "a( a ) b( b ...");
  Answers["b"] = Status::Success;
  // The sequence goes on with b, since it was the busy child and was not reset. Nothing has ended
  // c in the meantime, so it is asked without a new "c( ".
  EXPECT_EQ(Tick(), "b ) c ...");
  EXPECT_EQ(Tick(), "a( a ) b( b ) c ...");
}

TEST_F(TreeTest, WhatStandsAtTheTopRunsInOrder) {
  Task("wait");
  Builder.Condition("still there", [&] { return Answers["there"] == Status::Success; });
  Task("forget");
  // Items added with no composite open run as a sequence. The condition passes here but writes
  // nothing to the log.
  EXPECT_EQ(Tick(), "wait( wait ) forget( forget ) yes");
  Answers["there"] = Status::Failure;
  EXPECT_EQ(Tick(), "wait( wait ) no");
}

TEST_F(TreeTest, RefusesTreesThatDoNotAddUp) {
  // In turn: nothing is open to be closed, a sequence is left open, a decorator has no child.
  EXPECT_THROW(TreeBuilder(Chance).End(), ArgumentError);
  EXPECT_THROW(TreeBuilder(Chance).Sequence("open").Build(), ArgumentError);
  EXPECT_THROW(TreeBuilder(Chance).Inverter("empty").End(), ArgumentError);
}

}  // namespace
}  // namespace engine::behaviour
