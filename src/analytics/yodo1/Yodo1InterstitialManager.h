/*
 * Connects the common manager with the library's interstitials. Configure of the base calls
 * Listen, which hands the library the delegate, and its events come back as reports. Readiness is
 * asked of the library each time and not kept here.
 */
#pragma once

#include "analytics/yodo1/AbstractYodo1Manager.h"

namespace analytics::yodo1 {

class Yodo1InterstitialManager : public AbstractYodo1Manager {
 public:
  Yodo1InterstitialManager(IConsentDialog& consentDialog, const core::Yodo1Settings& settings,
                           Yodo1Initializer& initializer, engine::device::IAdvertSdk& sdk)
      : AbstractYodo1Manager("Yodo1InterstitialManager", consentDialog, settings, initializer, sdk) {}
  // The delegate holds a pointer to this manager, so an empty one replaces it before the manager
  // is gone.
  ~Yodo1InterstitialManager() override { Sdk.SetInterstitialAdDelegate({}); }

  core::EAdType GetAdType() const override { return core::EAdType::Interstitial; }
  bool IsLoaded(const core::AdRequest&) override { return Sdk.InterstitialIsReady(); }
  // Reports whether there is an advert, which IsLoaded alone does not do for this kind.
  void Preload(const core::AdRequest& request) override {
    Report(IsLoaded(request) ? core::EAdState::Loaded : core::EAdState::Fail);
  }
  void Show(const core::AdRequest&) override { Sdk.ShowInterstitial(); }

 protected:
  void Listen(engine::device::AdvertDelegate heard) override {
    Sdk.SetInterstitialAdDelegate(std::move(heard));
  }
};

}  // namespace analytics::yodo1
