/*
 * Starts the app at its splash scene, with a loading manager that opens a scene of advert buttons,
 * and tries both kinds of advert. Each test hands ShowAds() the outcome it expects as a function,
 * and that runs four times: for two kinds of advert, each loaded and shown in two ways. The
 * emulator settings decide between success and failure and are set before the scene loads.
 */
#include "app/develop/AdsPlayableView.h"
#include "app/loading/SceneLoadingManager.h"
#include "framework/Mock.h"
#include "framework/UiTest.h"
#include "ui/ads/LoadAdView.h"
#include "ui/messages/AlertView.h"

namespace scenarios {

using app::develop::AdsPlayableView;
using ui::ads::LoadAdView;
using ui::messages::AlertView;

// In the place of a game there are only buttons that load and show adverts.
class AdsSceneLoadingManager : public app::ISceneLoadingManager {
 public:
  explicit AdsSceneLoadingManager(engine::scene::SceneLoader& scenes) : _scenes(scenes) {}

  void LoadGame() override {
    _scenes.Load("TestAdScene", engine::scene::LoadMode::Single, [] {});
  }
  void FromSplashToGame(const std::string&) override { Refuse(); }
  void FromGameToMenu() override { Refuse(); }
  void FromMenuToGame(const std::string&) override { Refuse(); }
  float GetProgress() const override { Refuse(); }

 private:
  // [[noreturn]] lets GetProgress() end in this call without returning a number.
  [[noreturn]] static void Refuse() { throw engine::Error("There are only adverts"); }

  engine::scene::SceneLoader& _scenes;
};

struct ShowAdsPlayableTest : UiTest {
  void SubstituteResources() override {
    // Named as a type and not given as an object, so the container builds it and must supply the
    // SceneLoader.
    Substitutes.AddSubstitute<app::ISceneLoadingManager, AdsSceneLoadingManager>();
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_emulatorSettings);
  }
  void LoadMainScene() {
    LoadScene("Splash");
    Game->Project().Get<engine::Clock>().SetTimeScale(10);  // a break takes its own time all the same
    WaitFor(ObjectAppeared<AdsPlayableView>(World()), 17);
  }
  void LoadSuccess() {
    AssertUiViewActive<LoadAdView>();
    Wait(3);
    AssertUiViewInactive<LoadAdView>();
    AssertUiViewInactive<AlertView>();
  }
  // Ends with the alert closed, so that the next advert button can be pressed.
  void LoadFailure() {
    AssertUiViewActive<LoadAdView>();
    Wait(3);
    AssertUiViewActive<AlertView>();
    Wait(0.5f);
    Press("[Alert] Button - Close");
    Wait(0.5f);
    AssertUiViewInactive<AlertView>();
  }
  void ShowAds(const std::function<void()>& assertOutcome) {
    LoadMainScene();
    AssertObjectActive("[Ads] Video");
    ShowBothWays("[Video]", assertOutcome);
    Press("[Video] Button - Interstitial");
    AssertObjectActive("[Ads] Interstitial");
    ShowBothWays("[Interstitial]", assertOutcome);
  }
  // The outcome must be the same with one button as with two. Show follows Preload without a
  // pause, because the outcome check still looks for LoadAdView.
  void ShowBothWays(const std::string& kind, const std::function<void()>& assertOutcome) {
    Press(kind + " Button - PreloadAndShow");
    assertOutcome();
    Wait(1);
    Press(kind + " Button - Preload");
    Press(kind + " Button - Show");
    assertOutcome();
    Wait(1);
  }

  Mock::AdEmulatorSettings _emulatorSettings;
};

TEST_F(ShowAdsPlayableTest, ShowAd_Success) {
  ShowAds([this] { LoadSuccess(); });
}

TEST_F(ShowAdsPlayableTest, ShowAds_Fail) {
  _emulatorSettings.Data.AdState = core::settings::EAdState::Fail;
  ShowAds([this] { LoadFailure(); });
}

}  // namespace scenarios
