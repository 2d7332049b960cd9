/*
 * Runs a notification service on a hand-built clock and collects the text of each signal it fires.
 * Notifications are scheduled with the engine, frames move time on, and the signal bus brings due
 * ones to the list. A cancelled group or a window without focus keeps them out.
 */
#include "core/device/NotificationService.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/services/DateTimeService.h"
#include "core/signals/MessageSignals.h"

namespace core::device {
namespace {

TEST(NotificationServiceTest, ThePlayerReadsItWhenItIsTimeUnlessItWasTakenBack) {
  engine::Clock clock;
  engine::streams::Scheduler scheduler(clock);
  engine::frame::FrameDriver frames(clock, scheduler);
  engine::compose::SignalBus signals;
  signals.Declare<signals::SignalShowNotification>();
  std::vector<std::string> read;
  const auto reading = signals.On<signals::SignalShowNotification>(
      [&](const signals::SignalShowNotification& news) { read.push_back(news.Message); });
  engine::device::Notifications notifications({{"Diary", "Diary", "New tasks"}});
  const DateTimeService dates(clock);
  NotificationService service(notifications, dates, frames, scheduler, signals);
  service.Initialize();

  const auto in = [&](std::int64_t seconds) {
    return dates.UtcNow() + engine::TimeSpan::FromSeconds(seconds);
  };
  notifications.Schedule({.Title = "Tasks", .Delivery = in(1)});
  notifications.Schedule({.Title = "Old tasks", .Group = "Other", .Delivery = in(2)});
  // Twenty frames must stay below one second and forty must pass it, so a frame has to last
  // between 1/40 and 1/20 s.
  for (int frame = 0; frame < 20; ++frame) frames.RunFrame();
  EXPECT_THAT(read, testing::ElementsAre());
  for (int frame = 0; frame < 20; ++frame) frames.RunFrame();
  EXPECT_THAT(read, testing::ElementsAre("Tasks"));
  notifications.CancelGroup("Other");
  // A hundred frames in all pass the two seconds at which the cancelled one was due.
  for (int frame = 0; frame < 60; ++frame) frames.RunFrame();
  EXPECT_EQ(read.size(), 1u);

  frames.HasFocus.Set(false);
  notifications.Schedule({.Title = "More tasks", .Delivery = in(1)});
  for (int frame = 0; frame < 60; ++frame) frames.RunFrame();
  EXPECT_EQ(read.size(), 1u);
  // The message held back without focus comes at the first return; the second return must not
  // repeat it.
  for (const bool hasFocus : {true, false, true}) frames.HasFocus.Set(hasFocus);
  EXPECT_THAT(read, testing::ElementsAre("Tasks", "More tasks"));
}

}  // namespace
}  // namespace core::device
