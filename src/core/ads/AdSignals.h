#pragma once

#include "core/ads/AdRequest.h"

namespace core {

// Who has the adverts. Whoever connects a network adds it here.
ENUM(ESdkType, Emulator = 1)

// What a network tells of an advert besides its state, for events.
using AdResponse = engine::describe::Value::Map;

}  // namespace core

namespace signals {

// For those who count adverts.
struct SignalAd {
  std::optional<core::AdPlace> AdPlace;
  core::EAdType AdType{};
  core::EAdState State{};
  core::ESdkType SdkType{};
  core::AdResponse AdResponse;
  std::optional<double> Duration;  // seconds since loading or showing began
  std::string Error;
  std::optional<bool> NetworkOrHttpError;  // of a failure
};

// The player does not want to wait for an advert any longer.
struct SignalLeaveAd {};

}  // namespace signals
