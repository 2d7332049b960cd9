/*
 * Checks what listeners may do while they are being called: subscribe, end themselves or others,
 * fire again, throw, or destroy the sender. A Subject calls its listeners in the order they
 * subscribed, a Property adds a value that it remembers, and Subscriptions ends many subscriptions
 * together. Listeners made by Hear write their name and the value, so the list shows who was
 * called, when and with what.
 */
#include "engine/streams/Subject.h"

#include <gmock/gmock.h>

#include <optional>
#include <stdexcept>
#include <string>

#include "engine/streams/Property.h"
#include "engine/streams/Subscriptions.h"

namespace engine::streams {
namespace {

using testing::ElementsAre;

class SubjectTest : public testing::Test {
 protected:
  Subject<int> subject;
  std::vector<std::string> heard;
  auto Hear(std::string name) {
    return [this, name](int value) { heard.push_back(name + std::to_string(value)); };
  }
};

TEST_F(SubjectTest, AListenerAddedDuringAFireWaitsForTheNext) {
  Subscription late;
  const Subscription early = subject.On([&](int) {
    // An empty Subscription isn't live, so the first fire subscribes and the second doesn't do so
    // again.
    if (!late.IsLive()) late = subject.On(Hear("late"));
  });
  subject.Fire(1);
  EXPECT_THAT(heard, ElementsAre());
  subject.Fire(2);
  EXPECT_THAT(heard, ElementsAre("late2"));
}

TEST_F(SubjectTest, AListenerEndedDuringAFireIsNotCalledAnyMore) {
  Subscription other, self;
  self = subject.On([&](int value) {
    Hear("self")(value);
    // Ended before its turn in the same fire, so it isn't heard even once. The listener after it
    // still gets its call.
    other.End();
    self.End();
  });
  other = subject.On(Hear("other"));
  const Subscription last = subject.On(Hear("last"));
  subject.Fire(1);
  subject.Fire(2);
  EXPECT_THAT(heard, ElementsAre("self1", "last1", "last2"));
}

TEST_F(SubjectTest, NestedFiresRunAtOnce) {
  const Subscription a = subject.On([&](int value) {
    Hear("a")(value);
    // Fires from inside a fire, so a hears 1, 2, 3 before b hears anything. As the calls return, b
    // hears 3, 2, 1: the newest value first.
    if (value < 3) subject.Fire(value + 1);
  });
  const Subscription b = subject.On(Hear("b"));
  subject.Fire(1);
  EXPECT_THAT(heard, ElementsAre("a1", "a2", "a3", "b3", "b2", "b1"));
}

TEST_F(SubjectTest, AnErrorReachesTheCallerOfFire) {
  const Subscription a = subject.On([](int) { throw std::runtime_error("no"); });
  const Subscription b = subject.On(Hear("b"));
  // The error leaves Fire at once, and listeners further on miss this value.
  EXPECT_THROW(subject.Fire(1), std::runtime_error);
  EXPECT_TRUE(heard.empty());
}

TEST_F(SubjectTest, MayBeDestroyedWhileItFires) {
  auto mortal = std::make_unique<Subject<int>>();
  // Captured by copy, so the callback owns a share. If the callback were destroyed with its
  // subject, the read after the reset would touch freed memory.
  const auto kept = std::make_shared<int>(7);
  const Subscription a = mortal->On([&, kept](int value) {
    // Destroys the subject while its Fire is still running. Fire must then stop without touching
    // it, so b isn't called; a writes 1 + 7 = 8.
    mortal.reset();
    Hear("a")(value + *kept);  // the callback itself is still whole
  });
  const Subscription b = mortal->On(Hear("b"));
  mortal->Fire(1);
  EXPECT_THAT(heard, ElementsAre("a8"));
}

TEST_F(SubjectTest, LetsGoOfCapturesWhenASubscriptionEnds) {
  const auto captured = std::make_shared<int>();
  Subscription subscription = subject.On([captured](int) {});
  subscription.End();
  // The callback goes with End, not when the Subscription object does; just the local pointer is
  // left.
  EXPECT_EQ(captured.use_count(), 1);

  subscription = subject.On([&, captured](int) {
    // Ended from within, the callback must keep its captures until it returns. The count is 2
    // inside and 1 after Fire.
    subscription.End();
    EXPECT_EQ(captured.use_count(), 2) << "it runs still";
  });
  subject.Fire(1);
  EXPECT_EQ(captured.use_count(), 1);
}

TEST(PropertyTest, TellsItsValueAtOnceAndThenChanges) {
  Property<int> health(10);
  std::vector<int> all, changes;
  // On calls at once with the present value 10; OnChange waits for the next change.
  const Subscription a = health.On([&](int value) { all.push_back(value); });
  const Subscription b = health.OnChange([&](int value) { changes.push_back(value); });
  // Setting an equal value tells nobody, whereas SetAndTell tells even an equal one. So 10, 8, 8
  // brings two calls to each listener after the first.
  health.Set(10);
  health.Set(8);
  health.SetAndTell(8);
  EXPECT_THAT(all, ElementsAre(10, 8, 8));
  EXPECT_THAT(changes, ElementsAre(8, 8));
}

TEST(PropertyTest, AListenerMayReplaceTheProperty) {
  std::optional<Property<std::string>> step("first");
  std::string seen;
  const Subscription a = step->OnChange([&](const std::string& value) {
    // Destroys the property in the middle of its own Set. The value passed to the listener must
    // therefore not lie inside the property.
    step.emplace("next");
    seen = value;
  });
  // Its length puts the characters on the heap, where a reference into the old property would find
  // them freed.
  step->Set("a text too long for the small buffer of a string");
  EXPECT_EQ(seen, "a text too long for the small buffer of a string");
  EXPECT_EQ(step->Value(), "next");
}

TEST(SubscriptionsTest, ClearedOnesAreUsedAgainAndDisposedOnesAreNot) {
  std::string ended;
  // A subscription that does nothing but write its name when it ends.
  const auto token = [&](char name) { return Subscription::Calling([&ended, name] { ended += name; }); };
  Subscriptions held;
  held.Add(token('a'));
  held.Add(token('b'));
  held.Clear();
  EXPECT_EQ(ended, "ab");
  held.Add(token('c'));
  // Adds another one while Dispose is at work; that one must be ended too and not be left behind.
  held.Add(Subscription::Calling([&] { held.Add(token('d')); }));
  held.Dispose();
  EXPECT_EQ(ended, "abcd");
  // After Dispose nothing is held any more: what is added ends on the spot.
  held.Add(token('e'));
  EXPECT_EQ(ended, "abcde");
}

TEST(SubscriptionsTest, LetGoOfWhatHasEndedBefore) {
  Subscriptions held;
  std::string ended;
  held.Add(Subscription::Calling([&] { ended = "the live one"; }));
  const auto timer = std::make_shared<Subscribed>();
  // Stands for a timer that has run out by itself, shared by a hundred subscriptions.
  timer->Live = false;
  for (int i = 0; i < 100; ++i) held.Add(Subscription(timer));
  // Ended ones are dropped as more are added, so the holder doesn't grow with them. One of the
  // counted owners is the local pointer.
  EXPECT_LT(timer.use_count(), 5);
  held.Clear();
  EXPECT_EQ(ended, "the live one");
}

}  // namespace
}  // namespace engine::streams
