/*
 * Checks how a hint signal becomes a message in the Hud window, and how a press, the end of an
 * advert, the passing of time, the tutorial or another window decides what becomes of it. The
 * fixture binds the controller and its view, starts the scene and opens Hud, and Offer then fires
 * a hint. Results gather in Done: the hint's action adds the message and SignalAcceptHint adds the
 * name of the type, so "Fuel?, AddFuel" also proves that the action ran before the signal.
 */
#include "core/ads/PlayedAdverts.h"
#include "core/settings/SteadySettings.h"
#include "ui/UiFixture.h"
#include "ui/framework/WindowBase.h"
#include "ui/messages/HintViewController.h"

namespace ui::messages {
namespace {

using signals::SignalDisplayHint;

struct Hud : Window<"Hud"> {
  void AddControllers() override { AddController<HintViewController>(); }
};
struct OtherWindow : Window<"Other"> {
  void AddControllers() override {}
};

struct HintTest : UiFixture {
  HintTest() {
    Signals.Declare<SignalDisplayHint>();
    Signals.Declare<signals::SignalAcceptHint>();
    core::settings::SteadySettings().BindTo(Scene);
    Scene.Instance<core::IRewardVideoService>(Adverts);
    Scene.Single<containers::ItemIcons>();
    BindUiView<HintViewController, HintView>(Scene, Canvas);
    Scene.Single<Hud>().As<Hud, IWindow>();
    Scene.Single<OtherWindow>().As<OtherWindow, IWindow>();
    Scene.Start();
    Open(signals::SignalOpenWindow::Build<Hud>());
    _heard = Signals.On<signals::SignalAcceptHint>(
        [this](const auto& accepted) { Done += engine::NameOf(accepted.HintType); });
  }
  void Offer(const std::string& message, bool isForAdvert = false) {
    Signals.Fire(SignalDisplayHint{.Message = message,
                                   .ButtonText = "YES",
                                   .Type = core::EHintType::AddFuel,
                                   .DisplayVideo = isForAdvert,
                                   .ExecuteAction = [this, message] { Done += message + ", "; }});
  }
  // Text that is still set in a faded or closed view does not count as shown, hence both checks.
  std::string Shown() {
    const auto& view = Scene.Get<HintView>();
    return view.Canvas->Alpha > 0 && view.IsShow() ? view.Message->Text() : "";
  }
  std::string Done;
  core::PlayedAdverts Adverts;

 private:
  // Declared after Done, so it is destroyed before the string that its handler writes to.
  engine::Subscription _heard;
};

TEST_F(HintTest, IsAcceptedOnce) {
  Offer("Fuel?");
  EXPECT_EQ(Shown(), "Fuel?");
  Press("[HintView] Button - Accept");
  EXPECT_EQ(Done, "Fuel?, AddFuel");
  EXPECT_EQ(Shown(), "");
  // Clicks the button itself, although the hint is gone, to prove that the action is not carried
  // out a second time.
  Scene.Get<HintView>().ButtonAccept->Click();
  EXPECT_EQ(Done, "Fuel?, AddFuel");
}

TEST_F(HintTest, IsCarriedOutAfterAnAdvertAndWhenTheAdvertFailsOnline) {
  const auto& video = *Scene.Get<HintView>().ImageVideo;
  Offer("Fuel?");
  EXPECT_FALSE(video.IsActive());
  Offer("Axe?", true);
  EXPECT_TRUE(video.IsActive());
  Press("[HintView] Button - Accept");
  EXPECT_EQ(Adverts.Asked.Place->Place, "Hint");
  // Closing the advert or failing offline (true) carries nothing out, yet the listener can still
  // complete afterwards.
  Adverts.Asked.Listener->OnAdClose();
  Adverts.Asked.Listener->OnAdFail(true);
  EXPECT_EQ(Done, "");
  Adverts.Asked.Listener->OnAdComplete();
  EXPECT_EQ(Done, "Axe?, AddFuel");
  // The same listener is told of a second ending, online this time, so both parts are added again
  // right behind the first, with no separator.
  Adverts.Asked.Listener->OnAdFailToPlay(false);
  EXPECT_EQ(Done, "Axe?, AddFuelAxe?, AddFuel");
}

TEST_F(HintTest, GoesByItselfFiveSecondsAfterTheLast) {
  Offer("Fuel?");
  Run(4);
  Offer("More room?");
  // The second hint starts the five seconds anew: offered at 4, it is still there at 8.9, long
  // after the first would have gone at 5, and has gone by 9.1.
  Run(4.9f);
  EXPECT_EQ(Shown(), "More room?");
  Run(0.2f);
  EXPECT_EQ(Shown(), "");

  const auto& icon = *Scene.Get<HintView>().Left;
  Signals.Fire(SignalDisplayHint{.Message = "It broke", .ObjectType = ecs::ObjectType::Rifle});
  EXPECT_TRUE(icon.IsActive());
  // With no ObjectType the icon left by the hint before must be switched off again, as the view is
  // used for both.
  Signals.Fire(SignalDisplayHint{.Message = "Look out"});
  EXPECT_FALSE(icon.IsActive());
  EXPECT_FALSE(Scene.Get<HintView>().ButtonAccept->Owner().IsActive()) << "there is nothing to accept";
}

TEST_F(HintTest, KeepsSilentDuringTheTutorialAndUnderOtherWindows) {
  auto& hints = Scene.Get<HintViewController>();
  hints.HandleStartTutorial();
  Offer("Fuel?");
  EXPECT_EQ(Shown(), "");
  hints.HandleCompleteTutorial();
  Offer("Fuel?");
  EXPECT_EQ(Shown(), "Fuel?");

  Open(signals::SignalOpenWindow::Build<OtherWindow>());
  // A hint offered under another window is not kept for later: going back to Hud brings up neither
  // this one nor "Fuel?".
  Offer("More room?");
  Back();
  EXPECT_EQ(Shown(), "");
}

}  // namespace
}  // namespace ui::messages
