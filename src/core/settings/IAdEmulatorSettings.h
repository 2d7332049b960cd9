#pragma once

#include "engine/base/EnumNames.h"

namespace core::settings {

ENUM(EAdState, None = 0, Preload, Fail, FailToPlay, Loaded, Open, Close, Complete, Clicked, Forbidden,
     Expire = 10)
ENUM(EAdType, Banner = 0, Interstitial = 1, Video = 2)

// How the stand-in for adverts behaves while no advertising network is connected.
class IAdEmulatorSettings {
 public:
  virtual ~IAdEmulatorSettings() = default;
  virtual EAdState AdState() const = 0;  // how they end
  virtual EAdType AdType() const = 0;
  virtual float DelayTimeS() const = 0;    // until one is loaded
  virtual int LoadFailsInRow() const = 0;  // before one loads
};

}  // namespace core::settings
