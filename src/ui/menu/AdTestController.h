/*
 * Lets a developer start the loading of an advert with a button. Initialize ties one button to the
 * interstitial service and the other to the reward video service. Both clicks go through Preload,
 * which opens the loading controller and then passes the request to the chosen service.
 */
#pragma once

#include "core/ads/IAdsService.h"
#include "core/ads/ILoadAdController.h"
#include "engine/canvas/Button.h"
#include "engine/compose/Driven.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/framework/UiView.h"

namespace ui::menu {

class AdTestView : public UiView {
 public:
  Link<engine::canvas::Button> ButtonInterstitial;
  Link<engine::canvas::Button> ButtonRewardVideo;
};
DESCRIBE_FIELDS(AdTestView, ButtonInterstitial, ButtonRewardVideo)

// For developers who connect an advert network: list it in a window to load adverts by hand.
class AdTestController : public UiController<AdTestView>, public engine::compose::IInitializable {
 public:
  AdTestController(AdTestView& view, core::IInterstitialService& interstitials,
                   core::IRewardVideoService& rewardVideos, core::ILoadAdController& loading)
      : UiController(view), _interstitials(interstitials), _rewardVideos(rewardVideos), _loading(loading) {}

  // Meant to run once: a second call would add a second pair of handlers, and a click would then
  // preload twice.
  void Initialize() override {
    _clicks.Add(View.ButtonInterstitial->Clicked().On([this] { Preload(_interstitials); }));
    _clicks.Add(View.ButtonRewardVideo->Clicked().On([this] { Preload(_rewardVideos); }));
  }

 private:
  // Takes the common interface, so one method serves both kinds of advert. Loading is opened
  // first, so it is already up when the service begins its work.
  void Preload(core::IAdsService& adverts) {
    _loading.Open({});
    adverts.Preload(core::AdRequest::Create("ad_test.window", nullptr));
  }

  core::IInterstitialService& _interstitials;
  core::IRewardVideoService& _rewardVideos;
  core::ILoadAdController& _loading;
  // The handlers capture this, so their subscriptions are kept in the controller itself.
  engine::streams::Subscriptions _clicks;
};

}  // namespace ui::menu
