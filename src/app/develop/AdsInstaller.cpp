/*
 * Composes a develop scene for trying out adverts. It binds the panel of buttons, the windows that
 * adverts use and the advert services, and then a manager that configures both kinds of advert and
 * opens the window by a signal.
 */
#include "app/Installers.h"

#include "analytics/ads/AbstractAdWrapper.h"
#include "app/develop/AdsPlayableController.h"
#include "core/signals/WindowSignals.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/windows/GameWindows.h"

namespace app::develop {
namespace {

using namespace engine::compose;

// Uses the AdsPlayableController that InstallAdsScene binds together with its view.
struct AdsPlayableWindow : ui::Window<"AdsPlayable"> {
  void AddControllers() override { AddController<AdsPlayableController>(); }
};

class AdsWindowManager : public IInitializable {
 public:
  AdsWindowManager(analytics::ads::RewardVideoWrapper& rewardVideo,
                   analytics::ads::InterstitialWrapper& interstitial, SignalBus& signals)
      : _rewardVideo(rewardVideo), _interstitial(interstitial), _signals(signals) {}

  void Initialize() override {
    // Both kinds are configured before the window opens, because its buttons can ask for an advert
    // as soon as they are seen.
    _rewardVideo.Configure();
    _interstitial.Configure();
    _signals.Fire(signals::SignalOpenWindow::Build<AdsPlayableWindow>());
  }

 private:
  analytics::ads::RewardVideoWrapper& _rewardVideo;
  analytics::ads::InterstitialWrapper& _interstitial;
  SignalBus& _signals;
};

}  // namespace

// The contexts are left unused, as this scene installs no systems.
void InstallAdsScene(Container& scene, ecs::Contexts&) {
  InstallTemplates(scene);
  ui::BindWindowsController(scene);
  InstallLocalization(scene);
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  ui::BindUiView<AdsPlayableController, AdsPlayableView>(scene, canvas)
      .As<AdsPlayableController, IInitializable>();
  InstallAlertPanel(scene, canvas);
  InstallAdvertPanel(scene, canvas);
  using namespace ui::windows;
  ui::BindUiWindows<AdsPlayableWindow, LoadAdWindow, AlertWindow, ConsentWindow>(scene);
  InstallAdverts(scene);
  // The high order makes the manager start after the services without one, so the controller has
  // set up its buttons and the windows are ready when the signal is fired.
  scene.Single<AdsWindowManager>().As<IInitializable>().Eager().Order(1000);
}

}  // namespace app::develop
