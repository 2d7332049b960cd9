#include "engine/device/Notifications.h"

#include <algorithm>

namespace engine::device {

int Notifications::Schedule(Notification notification) {
  notification.Id = ++_lastId;
  if (notification.Group.empty() && !_channels.empty()) notification.Group = _channels.front().Id;
  const auto later = [](const Notification& a, const Notification& b) { return a.Delivery < b.Delivery; };
  _pending.insert(std::upper_bound(_pending.begin(), _pending.end(), notification, later), notification);
  return notification.Id;
}

bool Notifications::Cancel(int id) {
  return std::erase_if(_pending, [&](const Notification& pending) { return pending.Id == id; }) > 0;
}

void Notifications::CancelGroup(std::string_view group) {
  std::erase_if(_pending, [&](const Notification& pending) { return pending.Group == group; });
}

void Notifications::Poll(DateTime now, bool inForeground) {
  const auto isDue = [&](const Notification& pending) {
    return pending.Delivery <= now && (inForeground || !pending.Reschedule);
  };
  // One at a time, since a listener may cancel others or schedule new ones.
  while (true) {
    const auto due = std::find_if(_pending.begin(), _pending.end(), isDue);
    if (due == _pending.end()) return;
    const Notification notification = *due;
    _pending.erase(due);
    (inForeground ? Delivered : Expired).Fire(notification);
  }
}

}  // namespace engine::device
