/*
 * Drives Notifications with times made up by the test, so that nothing has to wait. After
 * schedules a notification whose title is its own delay in seconds, PollAt moves the clock, and
 * the two subscriptions write what comes of it to Heard in order.
 */
#include "engine/device/Notifications.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace engine::device {
namespace {

struct NotificationsTest : testing::Test {
  int After(int seconds, std::string group = "Diary", bool reschedule = false) {
    Notification notification{.Title = std::to_string(seconds), .Group = std::move(group)};
    notification.Delivery = Start + TimeSpan::FromSeconds(std::int64_t{seconds});
    notification.Reschedule = reschedule;
    return Reminders.Schedule(notification);
  }
  void PollAt(int seconds, bool inForeground = true) {
    Reminders.Poll(Start + TimeSpan::FromSeconds(std::int64_t{seconds}), inForeground);
  }

  const DateTime Start = DateTime::FromUnixMilliseconds(1'000'000);
  Notifications Reminders{{{"Diary", "Diary", "New quests"}}};
  std::vector<std::string> Heard;
  // The subscriptions are declared after Reminders and Heard and so end before them; their
  // callbacks write to Heard.
  Subscription Delivered =
      Reminders.Delivered.On([this](const Notification& it) { Heard.push_back(it.Title); });
  Subscription Expired =
      Reminders.Expired.On([this](const Notification& it) { Heard.push_back("missed " + it.Title); });
};

TEST_F(NotificationsTest, ComeInOrderOnceTheirTimeIsThere) {
  After(30);
  After(10);
  After(20);
  PollAt(9);
  EXPECT_TRUE(Heard.empty());
  // A time that is just reached counts as due, and a second poll at the same time delivers nothing
  // again.
  PollAt(20);
  PollAt(20);
  EXPECT_THAT(Heard, testing::ElementsAre("10", "20"));
  EXPECT_EQ(Reminders.Pending().size(), 1u);
}

TEST_F(NotificationsTest, AreDroppedInTheBackgroundUnlessTheyWaitForThePlayer) {
  After(1);
  After(2, "Diary", true);
  // Both are due here. The first expires, while the one marked Reschedule stays pending until the
  // next poll in the foreground.
  PollAt(5, false);
  EXPECT_THAT(Heard, testing::ElementsAre("missed 1"));
  PollAt(6);
  EXPECT_THAT(Heard, testing::ElementsAre("missed 1", "2"));
}

TEST_F(NotificationsTest, AreCancelledByIdOrGroup) {
  const int first = After(1), second = After(2, "Other");
  After(3);
  EXPECT_NE(first, second);
  EXPECT_TRUE(Reminders.Cancel(first));
  EXPECT_FALSE(Reminders.Cancel(first));
  After(4, "");  // belongs to the first channel
  Reminders.CancelGroup("Diary");
  PollAt(10);
  EXPECT_THAT(Heard, testing::ElementsAre("2"));
}

TEST_F(NotificationsTest, MayCancelOthersAndScheduleTheNextWhenTheyCome) {
  After(1);
  const int other = After(2);
  const auto reacting = Reminders.Delivered.On([&](const Notification& it) {
    if (it.Title != "1") return;
    // The second is due in this same poll but is cancelled before its turn. The third is scheduled
    // during the poll and still comes in it, because its time, 3, is before 5.
    Reminders.Cancel(other);
    After(3);
  });
  PollAt(5);
  EXPECT_THAT(Heard, testing::ElementsAre("1", "3"));
}

}  // namespace
}  // namespace engine::device
