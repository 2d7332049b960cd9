/*
 * Checks what each ending of an advert does to an offer, in the pop-up that also takes coins and
 * in the one for adverts alone. Offer fires the matching signal with a callback that notes in Paid
 * how the offer was paid, then opens the window by its name. PlayedAdverts stands in for the video
 * service and keeps the place and the listener it was asked with, so that the test can play any
 * ending through that listener.
 */
#include "core/ads/PlayedAdverts.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ui/UiFixture.h"
#include "ui/framework/WindowBase.h"
#include "ui/offers/ActionViewControllers.h"

namespace ui::offers {
namespace {

using core::IStateListener;

struct VideoAdOrCoinsWindow : Window<"VideoAdOrCoins", IPopUp> {
  void AddControllers() override { AddController<VideoAdOrCoinsViewController>(); }
};
struct ActionForAdWindow : Window<"ActionForAd", IPopUp> {
  void AddControllers() override { AddController<ActionForVideoViewController>(); }
};
struct WaitingWindow : Window<"Waiting", IPopUp> {
  void AddControllers() override {}
};

struct AdvertOffersTest : UiFixture {
  AdvertOffersTest() {
    using engine::compose::IDisposable, engine::compose::IInitializable;
    Signals.Declare<signals::SignalVideoAdOrCoins>();
    Signals.Declare<signals::SignalActionForAd>();
    Scene.Instance(Game);
    Scene.Instance(Action);
    Scene.Instance<core::IRewardVideoService>(Adverts);
    BindUiView<VideoAdOrCoinsViewController, VideoAdOrCoinsView>(Scene, Canvas)
        .As<VideoAdOrCoinsViewController, IInitializable, IDisposable>();
    BindUiView<ActionForVideoViewController, ActionForVideoView>(Scene, Canvas)
        .As<ActionForVideoViewController, IInitializable, IDisposable>();
    Scene.Single<VideoAdOrCoinsWindow>().As<IWindow>();
    Scene.Single<ActionForAdWindow>().As<IWindow>();
    Scene.Single<WaitingWindow>().As<IWindow>();
    Scene.Start();
    ecs::GameEntity& player = Game.CreateEntity();
    player.isPlayer(true);
    player.AddCoins(0);
  }
  // Both pop-ups make the same offer.
  void Offer(bool alsoForCoins) {
    // Adds to Paid instead of setting it, so an offer paid twice would read "AdsAds" and fail the
    // comparison.
    const auto note = [this](ecs::CompleteActionSourceType how) { Paid += engine::NameOf(how); };
    if (alsoForCoins)
      Signals.Fire(signals::SignalVideoAdOrCoins{{"A slot?", 20, note}, "InventoryExpand"});
    else
      Signals.Fire(signals::SignalActionForAd{{"A slot?", 0, note}, "InventoryExpand"});
    Open(signals::SignalOpenWindow::Build(alsoForCoins ? "VideoAdOrCoins" : "ActionForAd"));
  }
  bool IsOpen() {
    // The tests have one offer open at a time, so asking for either view serves both pop-ups.
    return Scene.Get<VideoAdOrCoinsView>().IsShow() || Scene.Get<ActionForVideoView>().IsShow();
  }

  ecs::GameContext Game;
  ecs::ActionContext Action;
  core::PlayedAdverts Adverts;
  std::string Paid;
};

TEST_F(AdvertOffersTest, AnAdvertPaysWhenItEndsOrIsMissing) {
  struct Case {
    const char* Name;
    // Lambdas without captures turn into plain function pointers, so each row can carry its own
    // ending.
    void (*End)(IStateListener&);
    const char* Paid;
    bool StaysOpen;
    bool IsWaiting = false;  // the player still looks at the window in which he waits
  };
  // The flag of a failure tells whether the player is offline. Online (false) he gets what he was
  // promised, as if the advert had been completed. Offline (true) nothing is paid, but the offer
  // stays open. Leaving the advert or having it forbidden pays nothing and closes the offer.
  const Case cases[] = {
      {"completed", [](IStateListener& it) { it.OnAdComplete(); }, "Ads", false},
      {"failed online", [](IStateListener& it) { it.OnAdFail(false); }, "Ads", false, true},
      {"failed to play online", [](IStateListener& it) { it.OnAdFailToPlay(false); }, "Ads", false},
      {"failed offline", [](IStateListener& it) { it.OnAdFail(true); }, "", true},
      {"left", [](IStateListener& it) { it.OnAdClose(); }, "", false},
      {"forbidden", [](IStateListener& it) { it.OnAdForbidden(); }, "", false},
  };
  for (const bool alsoForCoins : {true, false})
    for (const Case& one : cases) {
      SCOPED_TRACE(one.Name);
      Paid.clear();
      Offer(alsoForCoins);
      // The button has this name in both pop-ups, so one press serves both rounds.
      Press("[VideoAdOrCoinsView] Button - ShowAd");
      EXPECT_EQ(Adverts.Asked.Place->Place, "InventoryExpand");
      // Puts another window over the offer before the advert fails. The offer must go although it
      // is not on top.
      if (one.IsWaiting) Open(signals::SignalOpenWindow::Build<WaitingWindow>());
      one.End(*Adverts.Asked.Listener);
      // Takes the waiting window away before the check, so that an offer left beneath it would
      // come to light.
      if (one.IsWaiting) Back();
      EXPECT_EQ(Paid, one.Paid);
      EXPECT_EQ(IsOpen(), one.StaysOpen);
      // An offer that stays open, as after "failed offline", would otherwise still be there when
      // the next case begins.
      if (IsOpen()) Back();
    }
}

}  // namespace
}  // namespace ui::offers
