#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "analytics/client/ZxConfigModel.h"
#include "analytics/client/ZxEventModel.h"
#include "engine/base/Log.h"

// What the game tells its analytics server, by subject. All calls are made on the main thread and return at
// once, without waiting for the network.
namespace analytics::client {

class IEventZxService {
 public:
  virtual ~IEventZxService() = default;

  // Numbered events of one key carry 1, 2, 3 ... within a session. An empty key is ignored.
  virtual void RecordEventAsync(ZxEventModel event, bool useNumberInSameSession = false) = 0;
  virtual void RecordEventAsync(std::string_view key, bool useNumberInSameSession = false) = 0;
  virtual void RecordEventAsync(std::string_view key, const SegmentModel& segmentation,
                                bool useNumberInSameSession = false, std::optional<int> count = 1,
                                std::optional<double> sum = 0, std::optional<double> duration = {}) = 0;

  // Try again to send the recorded events that the server has not answered yet.
  virtual void ReportAllRecordedViewEventsAsync() = 0;
  virtual void ReportAllRecordedNonViewEventsAsync() = 0;

  // Send events at once and without a number.
  virtual void ReportMultipleEventsAsync(std::vector<ZxEventModel> events) = 0;
  virtual void ReportCustomEventAsync(std::string_view key, const SegmentModel* segmentation = nullptr,
                                      std::optional<int> count = 1, std::optional<double> sum = {},
                                      std::optional<double> duration = {}) = 0;
};

// Properties of the player. The last change of a key counts, and all go out with the next save.
class IUserDetailsZxService {
 public:
  virtual ~IUserDetailsZxService() = default;
  virtual void SaveAsync() = 0;
  virtual void Set(std::string_view key, engine::describe::Value value) = 0;
  virtual void SetOnce(std::string_view key, engine::describe::Value value) = 0;
  virtual void Increment(std::string_view key) = 0;
  virtual void IncrementBy(std::string_view key, std::int64_t value) = 0;
  virtual void Multiply(std::string_view key, std::int64_t value) = 0;
  virtual void Max(std::string_view key, std::int64_t value) = 0;
  virtual void Min(std::string_view key, std::int64_t value) = 0;
};

// Windows that the player opens and closes.
class IViewZxService {
 public:
  virtual ~IViewZxService() = default;
  virtual void RecordOpenViewAsync(std::string_view name, bool hasSessionBegunWithView = false) = 0;
  virtual void RecordCloseViewAsync(std::string_view name, bool hasSessionBegunWithView = false) = 0;
};

class IBalanceZxService {
 public:
  virtual ~IBalanceZxService() = default;
  virtual void RecordChangeVirtualCurrencyBalance(std::string_view virtualCurrency, std::int64_t delta,
                                                  std::string_view source,
                                                  std::string_view sourceArgument) = 0;
};

class IStarRatingZxService {
 public:
  virtual ~IStarRatingZxService() = default;
  virtual void ReportStarRatingAsync(std::string_view platform, std::string_view appVersion, int rating) = 0;
};

class ICrushReportsZxService {
 public:
  virtual ~ICrushReportsZxService() = default;
  virtual void LogCallback(std::string_view message, std::string_view stackTrace, engine::LogType type) = 0;
  virtual void SendCrashReportAsync(std::string_view message, std::string_view stackTrace,
                                    engine::LogType type, const SegmentModel* segments = nullptr,
                                    bool nonfatal = true) = 0;
  // What happened before: the next reports tell it.
  virtual void AddBreadcrumbs(std::string_view value) = 0;
};

class IDeviceIdZxService {
 public:
  virtual ~IDeviceIdZxService() = default;
  virtual std::optional<std::string> DeviceId() const = 0;
  virtual void InitDeviceId(std::string_view deviceId = {}) = 0;
  virtual void ChangeDeviceIdAndEndCurrentSessionAsync(std::string_view deviceId) = 0;
  virtual void ChangeDeviceIdAndMergeSessionDataAsync(std::string_view deviceId) = 0;
  virtual void UpdateDeviceId(std::string_view newDeviceId) = 0;
};

class SessionZxService;

class IInitializationZxService {
 public:
  virtual ~IInitializationZxService() = default;
  virtual std::string ServerUrl() const = 0;
  virtual void Begin(std::string_view serverUrl) = 0;
  // Begins the first session, unless sessions are handled by hand.
  virtual void SetDefaults(const ZxConfigModel& configModel, SessionZxService* sessionZxService) = 0;
  virtual std::string GetBaseUrl() const = 0;
};

class IOptionalParametersZxService {
 public:
  virtual ~IOptionalParametersZxService() = default;
  virtual std::optional<std::string> CountryCode() const = 0;
  virtual std::optional<std::string> City() const = 0;
  virtual std::optional<std::string> Location() const = 0;
  virtual std::optional<std::string> IPAddress() const = 0;
  virtual void SetCountryCode(std::string_view country_code) = 0;
  virtual void SetCity(std::string_view city) = 0;
  virtual void SetLocation(double latitude, double longitude) = 0;
  virtual void SetIPAddress(std::string_view ip_address) = 0;
  virtual void DisableLocation() = 0;
};

class IRemoteConfigZxService {
 public:
  virtual ~IRemoteConfigZxService() = default;
  virtual const std::optional<SegmentModel>& Configs() const = 0;  // absent until it has been loaded
  virtual void InitConfig() = 0;
};

}  // namespace analytics::client
