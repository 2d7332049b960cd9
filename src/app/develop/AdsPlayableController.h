/*
 * Declares the controller behind the advert panel, which passes clicks on to the video and
 * interstitial services and is itself the listener named in its requests.
 */
#pragma once

#include "app/develop/AdsPlayableView.h"
#include "core/ads/IAdsService.h"
#include "engine/compose/Driven.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"

namespace app::develop {

// Loads and shows adverts as the game does. How they end makes no difference here.
class AdsPlayableController : public ui::UiController<AdsPlayableView>,
                              public core::IStateListener,
                              public engine::compose::IInitializable {
 public:
  // The view and both services are kept by reference, so they must outlive the controller.
  AdsPlayableController(AdsPlayableView& view, core::IRewardVideoService& rewardVideoService,
                        core::IInterstitialService& interstitialService)
      : UiController(view),
        _rewardVideoService(rewardVideoService),
        _interstitialService(interstitialService) {}

  void Initialize() override;

 private:
  // Shows the video half for true and the interstitial half for false, and always hides the other.
  void ShowButtons(bool forVideo);

  core::IRewardVideoService& _rewardVideoService;
  core::IInterstitialService& _interstitialService;
  // Declared last and so destroyed first, while the services that the click actions use are still
  // referred to.
  engine::streams::Subscriptions _clicks;
};

}  // namespace app::develop
