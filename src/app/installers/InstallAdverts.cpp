#include "app/installers/InstallAdverts.h"

#include "analytics/ads/AbstractAdsService.h"
#include "analytics/ads/AdManagerEmulator.h"
#include "ui/ads/LoadAdController.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {

using namespace core;
using namespace analytics::ads;
using namespace engine::compose;

// To sell adverts, bind a network's manager in place of the emulator, and leave the connection to the real
// checker.
void InstallAdverts(Container& game) {
  game.Fresh<AdManagerEmulator>().As<IAdManager>();
  game.Single<NoConnectionNeeded>().As<engine::web::IConnectionChecker>();

  constexpr float RewardLimit = 20, InterstitialLimit = 10;  // seconds that the player waits at most
  game.Single<RewardVideoWrapper>().As<RewardVideoWrapper, IRewardVideoWrapper>();
  game.Single<RewardVideoService>(RewardLimit).As<IRewardVideoService, IInitializable>();
  game.Single<InterstitialWrapper>();
  game.Single<InterstitialService>(InterstitialLimit).As<IInterstitialService, IInitializable>();
}

void InstallAdvertPanel(Container& game, engine::scene::Object& canvas) {
  using core::ILoadAdController, ui::ads::LoadAdController;
  ui::BindUiView<LoadAdController, ui::ads::LoadAdView>(game, canvas)
      .As<LoadAdController, ILoadAdController, IInitializable>();
}

}  // namespace app
