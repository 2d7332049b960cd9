#pragma once

#include <optional>

#include "core/services/IDateTimeService.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/device/Notifications.h"
#include "engine/frame/FrameDriver.h"
#include "engine/streams/Subscriptions.h"

namespace core::device {

// Shows planned reminders in the game when they are due, since a desktop has no notifications for them. One
// that falls due while the player looks elsewhere waits until he is back.
class NotificationService : public engine::compose::IInitializable {
 public:
  NotificationService(engine::device::Notifications& notifications, const IDateTimeService& dates,
                      engine::frame::FrameDriver& frames, engine::streams::Scheduler& scheduler,
                      engine::compose::SignalBus& signals)
      : _notifications(notifications),
        _dates(dates),
        _frames(frames),
        _scheduler(scheduler),
        _signals(signals) {}

  void Initialize() override;

 private:
  void Show(const engine::device::Notification& notification);

  engine::device::Notifications& _notifications;
  const IDateTimeService& _dates;
  engine::frame::FrameDriver& _frames;
  engine::streams::Scheduler& _scheduler;
  engine::compose::SignalBus& _signals;
  engine::streams::Subscriptions _heard;
  std::optional<engine::device::Notification> _missed;  // the last one
};

}  // namespace core::device
