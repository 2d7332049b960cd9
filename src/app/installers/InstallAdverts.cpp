/*
 * Chooses the network that supplies adverts and binds the services through which the game shows
 * them. InstallAdvertNetwork puts the settings, the SDK and its initializer into the project's
 * container, while InstallAdverts reads the chosen network from the services file and binds
 * managers, wrappers and services for a game. The managers differ from network to network, but all
 * of them are bound as IAdManager, so the rest of the bindings stay the same. InstallAdvertPanel
 * adds the waiting and consent views to a canvas.
 */
#include "app/Installers.h"

#include "analytics/ads/AbstractAdsService.h"
#include "analytics/ads/AdManagerEmulator.h"
#include "analytics/ads/AdResolvers.h"
#include "analytics/yodo1/Yodo1ConsentDialog.h"
#include "analytics/yodo1/Yodo1InterstitialManager.h"
#include "analytics/yodo1/Yodo1RewardVideoManager.h"
#include "core/web/ServicesFile.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "ui/ads/LoadAdController.h"
#include "ui/ads/Yodo1ConsentDialogController.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {

using namespace core;
using namespace analytics::ads;
using namespace analytics::yodo1;
using namespace engine::compose;
using engine::device::IAdvertSdk;
using ui::localization::ILocalizable;

namespace {

Yodo1Settings ReadYodo1Settings(const web::ServicesFile& services) {
  auto settings = services.Get<Yodo1Settings>("Yodo1");
  try {
    // The address object is created only for its check, which throws on a bad address, and is then
    // dropped. An empty page is allowed and skips the check.
    if (!settings.PrivacyPage.empty()) engine::device::PageAddress{settings.PrivacyPage};
  } catch (const engine::ArgumentError& error) {
    engine::LogError("PrivacyPage in services.json: " + std::string(error.what()));
    // A bad address costs only the page: it is logged and emptied, and the other settings stay in
    // use.
    settings.PrivacyPage.clear();
  }
  return settings;
}

void InstallEmulator(Container& game) {
  // One binding serves both kinds of advert, so it has no OnlyFor, in contrast to the two managers
  // of Yodo1.
  game.Fresh<AdManagerEmulator>().As<IAdManager>();
  game.Single<NoConnectionNeeded>().As<engine::web::IConnectionChecker>();
}

void InstallYodo1(Container& game) {
  game.Single<Yodo1ConsentDialog>().As<IConsentDialog, IInitializable>();
  // Both managers are bound to the same interface, and OnlyFor decides which wrapper gets which.
  // Without it, the request for an IAdManager would be ambiguous.
  game.Fresh<Yodo1InterstitialManager>().As<IAdManager>().OnlyFor<InterstitialWrapper>();
  game.Fresh<Yodo1RewardVideoManager>().As<IAdManager>().OnlyFor<RewardVideoWrapper>();
}

// To connect another network, write managers for it, and choose them here.
void InstallNetwork(Container& game, ESdkType network) {
  if (network == ESdkType::Yodo1) return InstallYodo1(game);
  // Only a network that is neither of the two known ones is logged; both it and the emulator
  // itself end in InstallEmulator.
  if (network != ESdkType::Emulator)
    engine::LogError(engine::Format("There are no adverts of {0} yet, so breaks stand in for them", network));
  InstallEmulator(game);
}

}  // namespace

// The network's own library is not part of the game. Bind it here in place of the recording one.
void InstallAdvertNetwork(Container& project) {
  // The file is read when the container runs this lambda, not while the project is being
  // installed.
  project.CachedFrom([](Container& services) {
    return std::make_unique<Yodo1Settings>(ReadYodo1Settings(services.Get<web::ServicesFile>()));
  });
  project.Single<engine::device::RecordingAdvertSdk>().As<IAdvertSdk>();
  project.Single<Yodo1Initializer>();
}

void InstallAdverts(Container& game) {
  InstallNetwork(game, game.Get<web::ServicesFile>().Get<AdvertSettings>("Adverts").Network);

  constexpr float RewardLimit = 20, InterstitialLimit = 10;  // seconds that the player waits at most
  // Offered under its own type as well as the interface, whereas the interstitial wrapper below
  // has only its own type.
  game.Single<RewardVideoWrapper>().As<RewardVideoWrapper, IRewardVideoWrapper>();
  game.Single<RewardVideoService>(RewardLimit).As<IRewardVideoService, IInitializable>();
  game.Single<InterstitialWrapper>();
  game.Single<InterstitialService>(InterstitialLimit).As<IInterstitialService, IInitializable>();

  game.Single<AdGameResolver>().As<IAdGameResolver>();
  game.Single<AdBattleResolver>().As<IAdBattleResolver>();
}

// Needs a canvas, so it can run only after BindUiCanvas. The bag scene calls it before
// InstallAdverts.
void InstallAdvertPanel(Container& game, engine::scene::Object& canvas) {
  using ui::ads::LoadAdController;
  ui::BindUiView<LoadAdController, ui::ads::LoadAdView>(game, canvas)
      .As<LoadAdController, ILoadAdController, IInitializable>();
  using ui::ads::Yodo1ConsentDialogController;
  ui::BindUiView<Yodo1ConsentDialogController, ui::ads::Yodo1ConsentDialogView, ILocalizable>(game, canvas)
      .As<Yodo1ConsentDialogController, IInitializable>();
}

}  // namespace app
