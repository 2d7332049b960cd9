/*
 * Connects the buttons of the advert panel to the two advert services. Initialize shows the video
 * half first and subscribes every button, and all clicks use the same request.
 */
#include "app/develop/AdsPlayableController.h"

namespace app::develop {

void AdsPlayableController::Initialize() {
  // Keeps each subscription in _clicks. The actions capture this, so they must not outlast the
  // controller.
  const auto onClick = [this](AdsPlayableView::Button& button, auto action) {
    _clicks.Add(button.Clicked().On(action));
  };
  ShowButtons(true);
  onClick(*View.OpenVideoButtons, [this] { ShowButtons(true); });
  onClick(*View.OpenInterstitialButtons, [this] { ShowButtons(false); });

  // Names this controller as the listener. Each action below holds its own copy of what Create
  // returned.
  const auto request = core::AdRequest::Create("TestAdView", this);
  const auto showVideo = [this, request] { _rewardVideoService.Show(request); };
  // VideoPreloadAndShow and VideoShow run the same action, a Show with no Preload of its own. The
  // interstitial buttons are paired likewise.
  onClick(*View.VideoPreloadAndShow, showVideo);
  onClick(*View.VideoPreload, [this, request] { _rewardVideoService.Preload(request); });
  onClick(*View.VideoShow, showVideo);
  const auto showInterstitial = [this, request] { _interstitialService.Show(request); };
  onClick(*View.InterstitialPreloadAndShow, showInterstitial);
  onClick(*View.InterstitialPreload, [this, request] { _interstitialService.Preload(request); });
  onClick(*View.InterstitialShow, showInterstitial);
}

void AdsPlayableController::ShowButtons(bool forVideo) {
  View.Video->SetActive(forVideo);
  View.Interstitial->SetActive(!forVideo);
}

}  // namespace app::develop
