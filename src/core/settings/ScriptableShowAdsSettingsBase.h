/*
 * Keeps two advert counters in one described record and answers them through the interface; a
 * patch can replace the record while the game uses the same object.
 */
#pragma once

#include "core/settings/IShowAdsSettingsBase.h"
#include "core/settings/Patch.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct ShowAdsSettings {
  int ShowInterstitialWhenInventoryOpenedTimes = 0;
  int ShowInterstitialWhenCraftOpenedTimes = 0;
};
DESCRIBE(ShowAdsSettings, ShowInterstitialWhenInventoryOpenedTimes, ShowInterstitialWhenCraftOpenedTimes)

class ScriptableShowAdsSettingsBase : public Patchable<ScriptableShowAdsSettingsBase, IShowAdsSettingsBase,
                                                       RemoteConfigParameter::ShowAdSettings> {
 public:
  ShowAdsSettings Data;

  int ShowInterstitialWhenInventoryOpenedTimes() const override {
    return Data.ShowInterstitialWhenInventoryOpenedTimes;
  }
  int ShowInterstitialWhenCraftOpenedTimes() const override {
    return Data.ShowInterstitialWhenCraftOpenedTimes;
  }
  // Replaces the whole record instead of merging: a counter that stands at 0 in the patch becomes
  // 0 here too.
  void Take(const ScriptableShowAdsSettingsBase& patch) { Data = patch.Data; }
};

}  // namespace core::settings
