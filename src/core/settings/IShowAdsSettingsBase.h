#pragma once

#include "core/settings/IPatcher.h"

namespace core::settings {

// After how many openings of a window an advert may be shown.
class IShowAdsSettingsBase : public IPatcher {
 public:
  virtual int ShowInterstitialWhenInventoryOpenedTimes() const = 0;
  virtual int ShowInterstitialWhenCraftOpenedTimes() const = 0;
};

}  // namespace core::settings
