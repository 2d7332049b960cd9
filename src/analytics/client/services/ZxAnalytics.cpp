/*
 * Builds the analytics client, connects it to the game's frames, focus, pause and log, and shuts
 * it down in order. Each tick stores a newly learned user id and passes input on to the session,
 * which begins or prolongs itself by it. Losing focus or pausing stops the listening to the log
 * and, if a session runs, reports the recorded events. After Dispose the requests and the database
 * are closed.
 */
#include "analytics/client/services/ZxAnalytics.h"

#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "engine/base/Text.h"

namespace analytics::client {
namespace {

constexpr double LastRequestsTime = 2;  // seconds that the end of the game may take

std::vector<engine::files::Table> Tables() {
  auto tables = RequestZxHelper::Tables();
  tables.push_back(core::TableOf<ConfigEntity>(RemoteConfigZxService::Table));
  return tables;
}

// An address that nothing may be sent to counts as none.
std::string Allowed(const std::string& address) {
  if (address.empty()) return {};
  try {
    RequireAddress(address);
    return address;
  } catch (const engine::ArgumentError& error) {
    engine::LogWarning(error.what());
    return {};
  }
}

bool HasInput(const engine::input::Input& input) {
  // The cheap checks come first; the walk over all keys runs only without touch or mouse movement,
  // and stops at the first key in use.
  if (input.IsTouched() || input.MouseMovement() != engine::Vector2()) return true;
  for (const engine::EnumEntry& key : engine::AboutEnum<engine::input::Key>()) {
    const auto each = static_cast<engine::input::Key>(key.Value);
    if (input.IsHeld(each) || input.WasPressed(each)) return true;
  }
  return false;
}

}  // namespace

ZxAnalytics::ZxAnalytics(engine::files::DataFolder& folder, engine::files::Preferences& preferences,
                         engine::web::IWeb& web, const engine::device::Facts& facts,
                         const core::IDateTimeService& time, const engine::input::Input& input,
                         const engine::frame::FrameDriver& frames, const ZxAuthModel& auth,
                         const ZxConfigModel& config)
    : _input(input),
      _config(config),
      _database(folder, "database4", Tables()),
      _requests(config, Allowed(auth.IpServiceUrl), _utils, _database, web),
      _session(config, _utils, _requests, _numbers, preferences, facts),
      _crushReports(config, Allowed(auth.CrashReportsUrl), _utils, _requests, facts),
      _events(config, _requests, _numbers, _session, time, facts.ProgramVersion),
      _device(_utils, _session, preferences),
      _initialization(_utils),
      _remoteConfigs(_utils, _database, web),
      _starRating(_events),
      _userDetails(_requests),
      _views(_events, time, engine::ToLower(facts.Platform)),
      _balance(_requests, time, facts.ProgramVersion) {
  // The order matters: the begin request of a session reads the device id, so the address and the
  // id are in place before SetDefaults gets the session.
  _initialization.Begin(auth.ServerUrl);
  _device.InitDeviceId({});
  engine::LogDetail("[ZxAnalytics] Device: " + engine::device::EndOfId(_device.DeviceId().value_or("")));
  _initialization.SetDefaults(config, &_session);

  HearLog(true);
  _presence.Add(frames.HasFocus.OnChange([this](bool has) { ChangePresence("focus", has, has); }));
  // The pause flag is turned round, since paused means absent: a pause of true gives isPresent
  // false, while for focus both values are the same.
  _presence.Add(frames.IsPaused.OnChange([this](bool is) { ChangePresence("pause", is, !is); }));
}

void ZxAnalytics::ReportAll() {
  _events.ReportAllRecordedViewEventsAsync();
  _events.ReportAllRecordedNonViewEventsAsync();
}

void ZxAnalytics::Tick() {
  _session.SaveUserUid();
  if (HasInput(_input)) _session.UpdateInputTime();
}

void ZxAnalytics::HearLog(bool hear) {
  if (!hear) return _log.End();
  // Focus and pause can both report a return, so a live subscription is kept; a second one would
  // pass each line on twice.
  if (!_log.IsLive())
    _log = engine::OnLog(
        [this](const engine::LogLine& line) { _crushReports.LogCallback(line.Text, line.Stack, line.Type); });
}

void ZxAnalytics::ChangePresence(std::string_view what, bool state, bool isPresent) {
  engine::LogDetail("[ZxAnalytics] Application " + std::string(what) + ": " + engine::ToText(state));
  HearLog(isPresent);
  // HearLog has already run, so lines logged while reporting on the way out do not reach the crash
  // reports.
  if (!isPresent && _session.IsSessionInitiated()) ReportAll();
}

void ZxAnalytics::Dispose() {
  engine::LogDetail("[ZxAnalytics] Application quit");
  // Subscriptions go first, so that a late focus change cannot switch the log back on.
  _presence.Clear();
  HearLog(false);
  // Stopped before the session is ended below, so that the timer does not end or extend it as
  // well.
  _session.StopTimer();
  if (!_config.EnableManualSessionHandling) {
    _userDetails.SaveAsync();  // they live in memory only
    if (_session.IsSessionInitiated()) _session.ExecuteEndSession();
  }
  // Comes after the properties and the session's end, so that their requests share in the 2
  // seconds.
  _requests.Close(LastRequestsTime);
  // A user id that arrived with one of the last answers can still be kept here.
  _session.SaveUserUid();
  _database.Close();
}

}  // namespace analytics::client
