#pragma once

#include "core/services/IDateTimeService.h"
#include "core/storage/IPlayerPrefsManager.h"
#include "core/web/LocationVo.h"
#include "core/web/WebRequester.h"

namespace core::web {

class IGeoLocationService {
 public:
  using Callback = std::function<void(const LocationVo&)>;
  virtual ~IGeoLocationService() = default;
  // Answers once, maybe after seconds, or never when the location cannot be had.
  virtual void RetrieveLocation(Callback callback) = 0;
};

// Stands in when no address is set, and never answers.
class UnknownLocation final : public IGeoLocationService {
 public:
  void RetrieveLocation(Callback) override {}
};

// Asks a service, and remembers its answer for some hours.
class GeoLocationService final : public IGeoLocationService {
 public:
  static constexpr std::string_view GeoLocationKey = "GeoLoc";

  // The host stands with its scheme: "https://geo.example.org".
  GeoLocationService(core::IPlayerPrefsManager& playerPrefsManager,
                     IWebRequester<LocationVo>& locationWebRequester, IDateTimeService& dateTimeService,
                     std::string host, std::int64_t hoursUpdateInterval)
      : _playerPrefsManager(playerPrefsManager),
        _locationWebRequester(locationWebRequester),
        _dateTimeService(dateTimeService),
        _geoLocUrlApi(std::move(host) + "/json.gp"),
        _hoursUpdateInterval(hoursUpdateInterval) {}

  void RetrieveLocation(Callback callback) override;

 private:
  std::optional<LocationVo> Remembered() const;

  core::IPlayerPrefsManager& _playerPrefsManager;
  IWebRequester<LocationVo>& _locationWebRequester;
  IDateTimeService& _dateTimeService;
  const std::string _geoLocUrlApi;
  const std::int64_t _hoursUpdateInterval;
};

}  // namespace core::web
