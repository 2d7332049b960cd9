/*
 * Polls the planned notifications in the Input phase of a frame and turns what comes of it into a
 * signal for the game. A delivered one is shown a frame later, while an expired one waits in
 * _missed until the focus returns.
 */
#include "core/device/NotificationService.h"

#include "core/signals/MessageSignals.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"

namespace core::device {

using engine::device::Notification;

void NotificationService::Initialize() {
  // Before the timers run: their callbacks may cancel notifications that have not been shown yet.
  _heard.Add(_frames.On(engine::frame::Phase::Input, "notifications",
                        [this] { _notifications.Poll(_dates.UtcNow(), _frames.HasFocus.Value()); }));
  // Empties _missed before Show, so that a focus change set off by the signal cannot show the same
  // one twice.
  _heard.Add(_frames.HasFocus.OnChange([this](bool has) {
    if (!has || !_missed) return;
    const Notification missed = *_missed;
    _missed.reset();
    Show(missed);
  }));
  _heard.Add(_notifications.Delivered.On([this](const Notification& notification) {
    _heard.Add(_scheduler.AfterFrames(1, [this, notification] { Show(notification); }));
  }));
  _heard.Add(_notifications.Expired.On([this](const Notification& missed) {
    // Overwrites an earlier one: if A and then B expire before the focus returns, only B is shown.
    _missed = missed;
    engine::LogInfo(
        engine::Format("EXPIRE: Notification with Title \"{0}\" and ID \"{1}\"", missed.Title, missed.Id));
  }));
}

void NotificationService::Show(const Notification& notification) {
  _signals.Fire(signals::SignalShowNotification{notification.Title});
  engine::LogInfo(
      engine::Format("DELIVER: Notification with Title \"{0}\" and ID \"{1}\" shown in foreground.",
                     notification.Title, notification.Id));
}

}  // namespace core::device
