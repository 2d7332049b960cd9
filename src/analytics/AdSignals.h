#pragma once

#include "analytics/AdRequest.h"

namespace analytics {

// Who has the adverts. Whoever connects a network adds it here.
ENUM(ESdkType, Emulator = 1)

// What a network tells of an advert besides its state, for events.
using AdResponse = engine::describe::Value::Map;

}  // namespace analytics

namespace signals {

// For those who count adverts.
struct SignalAd {
  std::optional<analytics::AdPlace> AdPlace;
  analytics::EAdType AdType{};
  analytics::EAdState State{};
  analytics::ESdkType SdkType{};
  analytics::AdResponse AdResponse;
  std::optional<double> Duration;  // seconds since loading or showing began
  std::string Error;
  std::optional<bool> NetworkOrHttpError;  // of a failure
};

// The player does not want to wait for an advert any longer.
struct SignalLeaveAd {};

}  // namespace signals
