/*
 * Holds one answer of the location service and ties each field to its JSON key. The same record is
 * read from the web and written to the player's preferences, so one set of keys serves both. The
 * time stamp is the one field that the game fills in itself.
 */
#pragma once

#include <cstdint>
#include <string>

#include "engine/describe/Describe.h"

namespace core::web {

// The player's rough location, found by his network address.
struct LocationVo {
  std::string Ip;
  int Status = 0;
  std::string City;
  std::string Region;
  std::string RegionCode;
  std::string RegionName;
  std::string AreaCode;
  std::string DmaCode;
  std::string CountryCode;
  std::string CountryName;
  int InEu = 0;  // 1 in the European Union
  std::string ContinentCode;
  std::string ContinentName;
  // The coordinates are kept as text, so code that calculates with them has to parse them first.
  std::string Latitude;
  std::string Longitude;
  std::string LocationAccuracyRadius;
  std::string Timezone;
  // In Unix seconds. The age of a stored location is measured from here.
  std::int64_t TimestampSec = 0;  // when we asked

  // Compares the time stamp too, so the same place asked for at two different times is not equal.
  bool operator==(const LocationVo&) const = default;
};
// A new field needs an entry here and in the list below. Changing a key breaks the match with the
// service's answers and with locations already stored.
MARKS(LocationVo, {.Of = "Ip", .Key = "geoplugin_request"}, {.Of = "Status", .Key = "geoplugin_status"},
      {.Of = "City", .Key = "geoplugin_city"}, {.Of = "Region", .Key = "geoplugin_region"},
      {.Of = "RegionCode", .Key = "geoplugin_regionCode"},
      {.Of = "RegionName", .Key = "geoplugin_regionName"}, {.Of = "AreaCode", .Key = "geoplugin_areaCode"},
      {.Of = "DmaCode", .Key = "geoplugin_dmaCode"}, {.Of = "CountryCode", .Key = "geoplugin_countryCode"},
      {.Of = "CountryName", .Key = "geoplugin_countryName"}, {.Of = "InEu", .Key = "geoplugin_inEU"},
      {.Of = "ContinentCode", .Key = "geoplugin_continentCode"},
      {.Of = "ContinentName", .Key = "geoplugin_continentName"},
      {.Of = "Latitude", .Key = "geoplugin_latitude"}, {.Of = "Longitude", .Key = "geoplugin_longitude"},
      {.Of = "LocationAccuracyRadius", .Key = "geoplugin_locationAccuracyRadius"},
      {.Of = "Timezone", .Key = "geoplugin_timezone"}, {.Of = "TimestampSec", .Key = "ts"})
DESCRIBE(LocationVo, Ip, Status, City, Region, RegionCode, RegionName, AreaCode, DmaCode, CountryCode,
         CountryName, InEu, ContinentCode, ContinentName, Latitude, Longitude, LocationAccuracyRadius,
         Timezone, TimestampSec)

}  // namespace core::web
