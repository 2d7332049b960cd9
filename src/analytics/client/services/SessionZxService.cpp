/*
 * Opens a session at the first input, extends it while input goes on and closes it once none has
 * come for SessionDuration seconds. UpdateInputTime stamps the time and begins a session if none
 * runs; the timer compares that stamp with the present and either ends the session or sends
 * "sessions/extend". Both threads meet in _isSessionInitiated and _lastInput, which _lock guards.
 * Beginning and ending alike work through the request queue first and clear the event numbers
 * before they send their own request.
 */
#include "analytics/client/services/SessionZxService.h"

#include "analytics/client/services/ZxSessionModel.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "engine/base/Text.h"
#include "engine/describe/Json.h"

namespace analytics::client {
namespace {

using engine::describe::Wire;
using engine::web::Method;

constexpr std::string_view UserUidKey = "ZxAnalytics.UserUid";
constexpr std::string_view FirstLaunchKey = "ZxAnalytics.FirstAppLaunch";

// Not the game's clock, which stands still while the window is hidden.
std::int64_t UnixMilliseconds() {
  using namespace std::chrono;
  return duration_cast<milliseconds>(system_clock::now().time_since_epoch()).count();
}

// Empty also when the stored text is no number.
std::optional<std::int64_t> ReadUserUid(const engine::files::Preferences& preferences) {
  return engine::ParseNumber<std::int64_t>(preferences.Get<std::string>(UserUidKey).value_or(""));
}

}  // namespace

ZxMetricModel ZxMetricModel::Of(const engine::device::Facts& facts) {
  return {engine::ToLower(facts.Platform),
          facts.System,
          facts.Model,
          facts.Resolution,
          facts.ProgramVersion,
          engine::ToText(facts.DotsPerInch),
          engine::device::SystemLanguage()};
}

SessionZxService::SessionZxService(const ZxConfigModel& config, ZxUtils& utils, RequestZxHelper& requests,
                                   EventNumberInSameSessionHelper& numbers,
                                   engine::files::Preferences& preferences,
                                   const engine::device::Facts& facts)
    : _config(config),
      _utils(utils),
      _requests(requests),
      _numbers(numbers),
      _preferences(preferences),
      _facts(facts),
      _hasSavedUserUid(ReadUserUid(preferences).has_value()) {
  // With manual handling there is no timer, so nothing in this class ends a session by itself. A
  // SessionDuration of 0 or less still gives the timer an interval of 1.
  if (!config.EnableManualSessionHandling)
    _timer.emplace(requests.Pool(), std::max(config.SessionDuration, 1), [this] { SessionTimerOnElapsed(); });
}

void SessionZxService::ExecuteBeginSession() {
  ProcessFirstLaunch();
  // A user id kept from an earlier run is put back before the begin request goes out. The other
  // parameters are copied and set again unchanged.
  if (const auto uid = ReadUserUid(_preferences)) {
    UserParams params = _utils.UserParams();
    params.UserUid = uid;
    _utils.SetUserParams(params);
  }
  const std::lock_guard lock(_lock);
  _requests.ProcessQueue();
  _isSessionInitiated = true;
  _numbers.RemoveAllEvents();
  _requests.Send(
      Method::POST, RequestZxHelper::SessionBegin,
      ToJson(ZxSessionModel{_utils.DeviceId(), UnixMilliseconds(), ZxMetricModel::Of(_facts)}, Wire));
}

void SessionZxService::ExecuteEndSession() {
  const std::lock_guard lock(_lock);
  _requests.ProcessQueue();
  _isSessionInitiated = false;
  _numbers.RemoveAllEvents();
  _requests.Send(Method::POST, RequestZxHelper::SessionEnd,
                 ToJson(ZxSessionModel{{}, UnixMilliseconds(), ZxMetricModel::Of(_facts)}, Wire));
}

bool SessionZxService::IsSessionInitiated() const {
  const std::lock_guard lock(_lock);
  return _isSessionInitiated;
}

void SessionZxService::UpdateInputTime() {
  {
    // The lock is let go before ExecuteBeginSession, so its work on the preferences does not hold
    // up the timer's thread.
    const std::lock_guard lock(_lock);
    _lastInput = std::chrono::steady_clock::now();
    if (_isSessionInitiated) return;
  }
  ExecuteBeginSession();
}

void SessionZxService::SessionTimerOnElapsed() {
  _requests.ProcessQueue();
  const std::lock_guard lock(_lock);
  // With a SessionDuration of 60, input 59 seconds ago extends the session and input 60 seconds
  // ago ends it. No input at all counts as over.
  const bool sessionOver = !_lastInput || std::chrono::steady_clock::now() - *_lastInput >=
                                              std::chrono::seconds(_config.SessionDuration);
  engine::LogDetail("SessionTimerOnElapsedAsync -> sessionOver:" + engine::ToText(sessionOver) +
                    ", IsSessionInitiated:" + engine::ToText(_isSessionInitiated));
  if (!_isSessionInitiated) return;
  // ExecuteEndSession takes _lock again on this thread, which works only because the mutex is
  // recursive.
  if (sessionOver) return ExecuteEndSession();
  _requests.SendOnce(_utils.AddressOf("sessions/extend"),
                     ToJson(ZxSessionModel{{}, UnixMilliseconds(), {}}, Wire));
}

void SessionZxService::SaveUserUid() {
  // The client calls this in each tick, so the flag spares it the look at the parameters. It is
  // already set when the constructor found a stored id, which is then not overwritten.
  if (_hasSavedUserUid) return;
  const auto uid = _utils.UserParams().UserUid;
  if (!uid) return;
  _preferences.Set(UserUidKey, engine::ToText(*uid));
  _preferences.Save();
  _hasSavedUserUid = true;
}

// The first session of an installation is told apart from all others.
void SessionZxService::ProcessFirstLaunch() {
  _isFirstLaunch = !_preferences.Has(FirstLaunchKey);
  // At the first session the key is missing, so 1 is stored. The next session finds the key, gets
  // false and stores 0; later ones find 0 equal to 0 and write nothing. A second session in the
  // same run therefore no longer counts as the first.
  const int value = *_isFirstLaunch;
  if (_preferences.Get<int>(FirstLaunchKey) == value) return;
  _preferences.Set(FirstLaunchKey, value);
  _preferences.Save();
}

bool SessionZxService::IsFirstLaunchApp() const {
  if (!_isFirstLaunch)
    throw engine::ArgumentError("FirstLaunchAppHelper.Process should be called when session begins");
  return *_isFirstLaunch;
}

}  // namespace analytics::client
