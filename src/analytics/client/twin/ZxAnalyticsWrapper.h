/*
 * Declares a full set of analytics services that can take the place of the real ones behind the
 * same interfaces. ZxAnalyticsWrapper owns one wrapper of each kind and hands it out by reference,
 * so callers need not know which client they hold. The wrappers do not refer to one another, and
 * the getters that return data give empty values, except for the server address. None of them
 * needs a certain order of calls.
 */
#pragma once

#include "analytics/client/IZxAnalytics.h"
#include "analytics/client/OptionalParametersZxService.h"

namespace analytics::client {

// Logs reports and breadcrumbs at the moment of the call; breadcrumbs are not kept for a later
// report.
class CrushReportsZxServiceWrapper final : public ICrushReportsZxService {
 public:
  // Does nothing on purpose-built grounds of order: a line logged from inside a log callback could
  // bring on the next callback, and so on without end.
  void LogCallback(std::string_view, std::string_view, engine::LogType) override {}
  void SendCrashReportAsync(std::string_view message, std::string_view stackTrace, engine::LogType type,
                            const SegmentModel* segments, bool nonfatal) override;
  void AddBreadcrumbs(std::string_view value) override;
};

class DeviceIdZxServiceWrapper final : public IDeviceIdZxService {
 public:
  // Empty at all times, even after InitDeviceId or a change of id, so callers have to cope with a
  // missing id.
  std::optional<std::string> DeviceId() const override { return {}; }
  void InitDeviceId(std::string_view deviceId) override;
  void ChangeDeviceIdAndEndCurrentSessionAsync(std::string_view deviceId) override;
  void ChangeDeviceIdAndMergeSessionDataAsync(std::string_view deviceId) override;
  void UpdateDeviceId(std::string_view newDeviceId) override;
};

// Keeps no list of events, so recording and reporting differ only in the line they log.
class EventZxServiceWrapper final : public IEventZxService {
 public:
  void RecordEventAsync(ZxEventModel event, bool useNumberInSameSession) override;
  void RecordEventAsync(std::string_view key, bool useNumberInSameSession) override;
  void RecordEventAsync(std::string_view key, const SegmentModel& segmentation, bool useNumberInSameSession,
                        std::optional<int> count, std::optional<double> sum,
                        std::optional<double> duration) override;
  void ReportAllRecordedViewEventsAsync() override;
  void ReportAllRecordedNonViewEventsAsync() override;
  void ReportMultipleEventsAsync(std::vector<ZxEventModel> events) override;
  void ReportCustomEventAsync(std::string_view key, const SegmentModel* segmentation,
                              std::optional<int> count, std::optional<double> sum,
                              std::optional<double> duration) override;
};

class InitializationZxServiceWrapper final : public IInitializationZxService {
 public:
  // Empty until Begin has been called, then the address from the latest call.
  std::string ServerUrl() const override { return _serverUrl; }
  void Begin(std::string_view serverUrl) override;
  // Accepts a null session, since the pointer is never used.
  void SetDefaults(const ZxConfigModel& configModel, SessionZxService* sessionZxService) override;
  std::string GetBaseUrl() const override;

 private:
  std::string _serverUrl;
};

// Derives from the real service and not from the bare interface, so whatever is not overridden
// here keeps the behaviour of that class.
class OptionalParametersZxServiceWrapper final : public OptionalParametersZxService {
 public:
  void SetLocation(double latitude, double longitude) override;
  void DisableLocation() override;
};

class RemoteConfigZxServiceWrapper final : public IRemoteConfigZxService {
 public:
  // Returns a reference to the member, which is valid only as long as this wrapper lives.
  const std::optional<SegmentModel>& Configs() const override { return _configs; }
  void InitConfig() override;

 private:
  // Const and without a value from the start, so callers always see the state in which no
  // configuration has arrived.
  const std::optional<SegmentModel> _configs;
};

// Has no event service to pass the rating to, unlike StarRatingZxService, and so needs no
// constructor.
class StarRatingZxServiceWrapper final : public IStarRatingZxService {
 public:
  void ReportStarRatingAsync(std::string_view platform, std::string_view appVersion, int rating) override;
};

// Holds no pending changes: two calls for the same key give two lines, and neither replaces the
// other.
class UserDetailsZxServiceWrapper final : public IUserDetailsZxService {
 public:
  void SaveAsync() override;
  void Set(std::string_view key, engine::describe::Value value) override;
  void SetOnce(std::string_view key, engine::describe::Value value) override;
  void Increment(std::string_view key) override;
  void IncrementBy(std::string_view key, std::int64_t value) override;
  void Multiply(std::string_view key, std::int64_t value) override;
  void Max(std::string_view key, std::int64_t value) override;
  void Min(std::string_view key, std::int64_t value) override;
};

// Remembers no open views, so closing one that was never opened is logged like any other.
class ViewZxServiceWrapper final : public IViewZxService {
 public:
  void RecordOpenViewAsync(std::string_view name, bool hasSessionBegunWithView) override;
  void RecordCloseViewAsync(std::string_view name, bool hasSessionBegunWithView) override;
};

// Stateless, so a change of balance leaves nothing behind but its line in the log.
class BalanceZxServiceWrapper final : public IBalanceZxService {
 public:
  void RecordChangeVirtualCurrencyBalance(std::string_view virtualCurrency, std::int64_t delta,
                                          std::string_view source, std::string_view sourceArgument) override;
};

// Stands in for the client while no server is set: it says in the log what would have been told, and reaches
// no network and no file.
class ZxAnalyticsWrapper final : public IZxAnalytics {
 public:
  // Each getter returns the same member at every call, so a caller may keep the reference while
  // the wrapper lives.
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
  // Calls the members directly, and each of them writes its own line.
  void ReportAll() override;

 private:
  // These members are built without arguments and do not depend on each other, so their order is
  // free, unlike that in ZxAnalytics.
  CrushReportsZxServiceWrapper _crushReports;
  DeviceIdZxServiceWrapper _device;
  EventZxServiceWrapper _events;
  InitializationZxServiceWrapper _initialization;
  OptionalParametersZxServiceWrapper _optionalParameters;
  RemoteConfigZxServiceWrapper _remoteConfigs;
  StarRatingZxServiceWrapper _starRating;
  UserDetailsZxServiceWrapper _userDetails;
  ViewZxServiceWrapper _views;
  BalanceZxServiceWrapper _balance;
};

}  // namespace analytics::client
