#pragma once

#include <functional>

#include "core/ads/AdRequest.h"

namespace core {

// The advertising networks. Reports name them, and services.json chooses one.
ENUM(ESdkType, Emulator = 1, AdMob, Appodeal, Mopub, Yodo1)

// Details of an advert for analytics events.
using AdResponse = engine::describe::Value::Map;

}  // namespace core

namespace signals {

// Fired at each change of an advert's state, for analytics.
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

// For the consent window, which is to be opened next.
struct SignalDisplayConsent {
  std::function<void()> Accept;
  std::function<void()> Refuse;
};

}  // namespace signals
