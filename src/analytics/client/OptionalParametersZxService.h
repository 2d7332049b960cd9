/*
 * Holds the country code, city, location and IP address in memory, where setters overwrite them
 * and getters hand out copies. A value is absent until it is first set.
 */
#pragma once

#include "analytics/client/IZxServices.h"
#include "engine/base/NumberText.h"

namespace analytics::client {

// Keeps the parameters. They are not sent.
class OptionalParametersZxService : public IOptionalParametersZxService {
 public:
  std::optional<std::string> CountryCode() const override { return _countryCode; }
  std::optional<std::string> City() const override { return _city; }
  std::optional<std::string> Location() const override { return _location; }
  std::optional<std::string> IPAddress() const override { return _ipAddress; }
  void SetCountryCode(std::string_view country_code) override { _countryCode = country_code; }
  void SetCity(std::string_view city) override { _city = city; }
  // Kept as one text, latitude first, with a comma and no space between.
  void SetLocation(double latitude, double longitude) override {
    _location = engine::ToText(latitude) + ',' + engine::ToText(longitude);
  }
  void SetIPAddress(std::string_view ip_address) override { _ipAddress = ip_address; }
  // Leaves an empty text and not an absent value, so a location that was turned off differs from
  // one never set.
  void DisableLocation() override { _location = ""; }

 protected:
  std::optional<std::string> _countryCode, _city, _location, _ipAddress;
};

}  // namespace analytics::client
