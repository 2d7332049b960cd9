#pragma once

#include <chrono>
#include <mutex>
#include <optional>

#include "analytics/client/requests/RequestZxHelper.h"
#include "analytics/client/services/EventNumbers.h"
#include "engine/device/Facts.h"
#include "engine/files/Preferences.h"
#include "engine/threads/RepeatingTimer.h"

namespace analytics::client {

// Tells the server when the player is playing. A session lasts as long as there is some input; the timer that
// looks for it runs on another thread, so that a session also ends while the window is hidden.
class SessionZxService {
 public:
  SessionZxService(const ZxConfigModel& config, ZxUtils& utils, RequestZxHelper& requests,
                   EventNumberInSameSessionHelper& numbers, engine::files::Preferences& preferences,
                   const engine::device::Facts& facts);

  void ExecuteBeginSession();
  void ExecuteEndSession();
  bool IsSessionInitiated() const;

  // In each frame with input. Begins a session when none runs.
  void UpdateInputTime();
  // What the timer calls: ends the session, or tells the server that it goes on.
  void SessionTimerOnElapsed();
  // Keeps the user's id, once the server has told it, for the next start.
  void SaveUserUid();

  // Throws an ArgumentError before the first session.
  bool IsFirstLaunchApp() const;

  // No session begins or ends by itself any more.
  void StopTimer() { _timer.reset(); }

 private:
  void ProcessFirstLaunch();

  const ZxConfigModel _config;
  ZxUtils& _utils;
  RequestZxHelper& _requests;
  EventNumberInSameSessionHelper& _numbers;
  engine::files::Preferences& _preferences;
  const engine::device::Facts& _facts;
  std::optional<bool> _isFirstLaunch;
  bool _hasSavedUserUid;

  mutable std::recursive_mutex _lock;  // for the next two
  bool _isSessionInitiated = false;
  std::optional<std::chrono::steady_clock::time_point> _lastInput;

  std::optional<engine::threads::RepeatingTimer> _timer;  // last: its ticks use the rest
};

}  // namespace analytics::client
