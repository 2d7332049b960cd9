/*
 * Owns all services of the analytics client and hands them out by reference through IZxAnalytics.
 * The services share the helpers declared before them: parameters, database, requests, event
 * numbers and session. Since members are built in the order of declaration and destroyed in
 * reverse, each helper outlives the services that refer to it. The owner calls Tick in each frame
 * and Dispose once at the end.
 */
#pragma once

#include "analytics/client/IZxAnalytics.h"
#include "analytics/client/OptionalParametersZxService.h"
#include "analytics/client/services/BalanceZxService.h"
#include "analytics/client/services/CrushReportsZxService.h"
#include "analytics/client/services/DeviceIdZxService.h"
#include "analytics/client/services/EventZxService.h"
#include "analytics/client/services/InitializationZxService.h"
#include "analytics/client/services/RemoteConfigZxService.h"
#include "analytics/client/services/StarRatingZxService.h"
#include "analytics/client/services/UserDetailsZxService.h"
#include "analytics/client/services/ViewZxService.h"
#include "engine/compose/Driven.h"
#include "engine/frame/FrameDriver.h"
#include "engine/input/Input.h"
#include "engine/streams/Subscriptions.h"

namespace analytics::client {

// Begins its first session when it is made. One for the whole process.
class ZxAnalytics final : public IZxAnalytics,
                          public engine::compose::ITickable,
                          public engine::compose::IDisposable {
 public:
  // Throws an ArgumentError when nothing may be sent to the server's address.
  ZxAnalytics(engine::files::DataFolder& folder, engine::files::Preferences& preferences,
              engine::web::IWeb& web, const engine::device::Facts& facts, const core::IDateTimeService& time,
              const engine::input::Input& input, const engine::frame::FrameDriver& frames,
              const ZxAuthModel& auth, const ZxConfigModel& config);

  // The references point to members, so they must not be used after this object is gone.
  ICrushReportsZxService& CrushReports() override { return _crushReports; }
  IDeviceIdZxService& Device() override { return _device; }
  IEventZxService& Events() override { return _events; }
  IInitializationZxService& Initialization() override { return _initialization; }
  IOptionalParametersZxService& OptionalParameters() override { return _optionalParameters; }
  IRemoteConfigZxService& RemoteConfigs() override { return _remoteConfigs; }
  IStarRatingZxService& StarRating() override { return _starRating; }
  IUserDetailsZxService& UserDetails() override { return _userDetails; }
  IViewZxService& Views() override { return _views; }
  IBalanceZxService& Balance() override { return _balance; }
  void ReportAll() override;
  // Not part of IZxAnalytics: only code that holds this class itself can begin or end sessions by
  // hand.
  SessionZxService& Session() { return _session; }

  void Tick() override;
  // Saves the player's properties, ends the session and gives the last requests a moment. What finds no
  // answer is sent at the next start.
  void Dispose() override;

 private:
  // Subscribes to the log or ends the subscription; asking twice for the same state changes
  // nothing.
  void HearLog(bool hear);
  // The state is what the log line shows, while isPresent decides what happens; for a pause they
  // are opposites.
  void ChangePresence(std::string_view what, bool state, bool isPresent);

  const engine::input::Input& _input;
  // A copy, so Dispose can still read it when the caller's own model is gone.
  const ZxConfigModel _config;
  ZxUtils _utils;
  engine::files::Database _database;
  RequestZxHelper _requests;
  EventNumberInSameSessionHelper _numbers;
  // Its timer works on another thread with the helpers above, so it has to stay below them.
  SessionZxService _session;

  CrushReportsZxService _crushReports;
  // Has to stay above _starRating and _views, which are given a reference to it.
  EventZxService _events;
  DeviceIdZxService _device;
  InitializationZxService _initialization;
  OptionalParametersZxService _optionalParameters;
  RemoteConfigZxService _remoteConfigs;
  StarRatingZxService _starRating;
  UserDetailsZxService _userDetails;
  ViewZxService _views;
  BalanceZxService _balance;

  // Declared after the services, so that both subscriptions end before _crushReports, which the
  // log callback uses, is destroyed.
  engine::Subscription _log;
  engine::streams::Subscriptions _presence;
};

}  // namespace analytics::client
