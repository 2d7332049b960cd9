#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/DateTime.h"
#include "engine/streams/Subject.h"

namespace engine::device {

struct NotificationChannel {
  std::string Id, Name, Description;
};

struct Notification {
  int Id = 0;  // given when it is scheduled
  std::string Title, Body;
  std::string Group;  // the id of its channel; the first one if it names none
  DateTime Delivery;
  std::string SmallIcon, LargeIcon;
  std::optional<int> Badge;
  bool Reschedule = false;  // when it is due while the game is in the background, it waits for the player
};

// Reminders for later. A desktop keeps none for a program that has ended, so these live as long as the game
// runs.
class Notifications {
 public:
  explicit Notifications(std::vector<NotificationChannel> channels) : _channels(std::move(channels)) {}

  const std::vector<NotificationChannel>& Channels() const { return _channels; }
  const std::vector<Notification>& Pending() const { return _pending; }

  int Schedule(Notification notification);
  bool Cancel(int id);  // whether it was pending
  void CancelGroup(std::string_view group);

  // Once a frame.
  void Poll(DateTime now, bool inForeground);

  // Due while the player looks at the game, or while the game is in the background.
  streams::Subject<Notification> Delivered;
  streams::Subject<Notification> Expired;

 private:
  std::vector<NotificationChannel> _channels;
  std::vector<Notification> _pending;  // the next one first
  int _lastId = 0;
};

}  // namespace engine::device
