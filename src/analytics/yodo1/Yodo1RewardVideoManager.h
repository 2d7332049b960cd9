/*
 * Adds to the common manager a second way to earn the reward, and a wait for the connection before
 * a video starts, which StopWaiting ends. IsLoaded reports Preload and Loaded itself, so the
 * base's Preload, which reports only Fail, is enough here.
 */
#pragma once

#include "analytics/yodo1/AbstractYodo1Manager.h"

namespace analytics::yodo1 {

// Videos for a reward. One that the player has clicked counts as watched when it closes.
class Yodo1RewardVideoManager : public AbstractYodo1Manager {
 public:
  Yodo1RewardVideoManager(IConsentDialog& consentDialog, const core::Yodo1Settings& settings,
                          Yodo1Initializer& initializer, engine::device::IAdvertSdk& sdk,
                          engine::web::IConnectionChecker& connection)
      : AbstractYodo1Manager("Yodo1RewardVideoManager", consentDialog, settings, initializer, sdk),
        _connection(connection) {}
  // Takes back the delegate, which holds a pointer to this manager.
  ~Yodo1RewardVideoManager() override { Sdk.SetRewardVideoDelegate({}); }

  core::EAdType GetAdType() const override { return core::EAdType::Video; }
  bool IsLoaded(const core::AdRequest&) override;  // also reports it
  void Show(const core::AdRequest&) override;
  bool StopWaiting() override;

 protected:
  void Listen(engine::device::AdvertDelegate heard) override { Sdk.SetRewardVideoDelegate(std::move(heard)); }
  void OnClosed() override;
  void OnFinished() override;
  void OnClicked() override;

 private:
  engine::web::IConnectionChecker& _connection;
  bool _clicked = false;
  // Kept until the next Show, so that a late click does not earn the reward twice.
  bool _finished = false;
  engine::Subscription _asking;
};

}  // namespace analytics::yodo1
