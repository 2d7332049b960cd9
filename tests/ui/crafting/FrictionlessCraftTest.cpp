/*
 * Checks how the player can pay for a craft whose materials he lacks: by watching an advert or
 * with coins. Offer fires the signal that opens the window, a button is pressed, and the window's
 * controller answers by creating FrictionlessCraft entities in the Action context. The tests count
 * those entities and look whether the window is still open. Adverts are faked: the fake keeps the
 * listener it was given, and the test calls it to end the advert as it likes.
 */
#include "core/ads/PlayedAdverts.h"
#include "core/audio/Ears.h"
#include "core/settings/SteadySettings.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/FrictionlessCraft.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "game/items/CraftSignals.h"
#include "ui/UiFixture.h"
#include "ui/crafting/FrictionlessCraftViewController.h"
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::crafting {
namespace {

using core::IStateListener;

// A pop-up without controllers, there to lie on top of the craft window while an advert is
// awaited.
struct WaitingWindow : Window<"Waiting", IPopUp> {
  void AddControllers() override {}
};

struct FrictionlessCraftTest : UiFixture {
  FrictionlessCraftTest() {
    Signals.Declare<signals::SignalFrictionlessCraft>();
    Scripts.Add<containers::ContainerItemView>("ContainerItemView");
    core::settings::SteadySettings().BindTo(Scene);
    Scene.Instance(Game);
    Scene.Instance(Action);
    Scene.Instance<core::IRewardVideoService>(Adverts);
    Scene.Instance<core::audio::IZxAudio>(Ears);
    Scene.Single<containers::ItemIcons>();
    BindUiView<FrictionlessCraftViewController, FrictionlessCraftView>(Scene, Canvas)
        .As<FrictionlessCraftViewController, engine::compose::IInitializable, engine::compose::IDisposable>();
    BindUiView<hud::CoinsViewController, hud::CoinsView>(Scene, Canvas);
    Scene.Single<windows::FrictionlessCraftWindow>().As<windows::FrictionlessCraftWindow, IWindow>();
    Scene.Single<WaitingWindow>().As<IWindow>();
    Scene.Start();
    ecs::GameEntity& player = Game.CreateEntity();
    player.isPlayer(true);
    player.AddCoins(3);  // exactly the price
  }
  // One Bonfire that lacks Stone, for 3 coins. With forAdvert at 0 the offer cannot be had for an
  // advert.
  void Offer(int forAdvert = 1) {
    Signals.Fire(signals::SignalFrictionlessCraft{{.CraftItemType = ecs::ObjectType::Bonfire,
                                                   .AddedCountForAd = forAdvert,
                                                   .LackingItems = {{ecs::ObjectType::Stone, 3, 1}},
                                                   .CoinsPrice = 3}});
  }
  bool IsOpen() { return Scene.Get<FrictionlessCraftView>().IsShow(); }
  // How many crafts the player has paid for since the last call.
  int CountCrafts() {
    // Destroying the requests while counting them lets the next call start from zero, which the
    // loop over the cases relies on.
    int count = 0;
    for (ecs::ActionEntity& request : Action.GetGroup(ecs::ActionMatcher::FrictionlessCraft())) {
      request.Destroy();
      ++count;
    }
    return count;
  }

  ecs::GameContext Game;
  ecs::ActionContext Action;
  core::PlayedAdverts Adverts;
  core::audio::Ears Ears;

 private:
};

TEST_F(FrictionlessCraftTest, AnAdvertPaysForOneCraft) {
  struct Case {
    const char* Name;
    void (*End)(IStateListener&);
    int Crafts;
    bool StaysOpen;
    bool IsWaiting = false;  // the player still looks at the window in which he waits
  };
  // A completed advert pays, and so does one that fails online; one that fails offline pays
  // nothing but leaves the window open for another try. Closing the advert early pays nothing and
  // closes the window.
  const Case cases[] = {
      {"completed", [](IStateListener& it) { it.OnAdComplete(); }, 1, false},
      {"failed online", [](IStateListener& it) { it.OnAdFail(false); }, 1, false, true},
      {"failed offline", [](IStateListener& it) { it.OnAdFail(true); }, 0, true},
      {"left", [](IStateListener& it) { it.OnAdClose(); }, 0, false},
  };
  for (const Case& one : cases) {
    SCOPED_TRACE(one.Name);
    Offer();
    Press("[FrictionlessCraftView] Button - AddResourcesForAd");
    if (one.IsWaiting) Open(signals::SignalOpenWindow::Build<WaitingWindow>());
    // The listener is the one handed over by the button press, so the press has to come before
    // this.
    one.End(*Adverts.Asked.Listener);
    // Takes the waiting window away first, so that what is checked next is the craft window
    // beneath it.
    if (one.IsWaiting) Back();
    EXPECT_EQ(CountCrafts(), one.Crafts);
    EXPECT_EQ(IsOpen(), one.StaysOpen);
    // The offline case leaves the window open, and it must be gone before the next case makes its
    // offer.
    if (IsOpen()) Back();
  }
}

TEST_F(FrictionlessCraftTest, SomeThingsAreNotGivenForAnAdvert) {
  Offer(0);
  EXPECT_FALSE(Scene.Get<FrictionlessCraftView>().ButtonAddResourcesForAd->Interactable);
  EXPECT_EQ(Scene.Get<FrictionlessCraftView>().TextItemCountForAds->Text(), "");
  Back();
  // The second offer reuses the same view, so the button must be enabled again and the list must
  // hold 1 item, not 2.
  Offer();
  EXPECT_TRUE(Scene.Get<FrictionlessCraftView>().ButtonAddResourcesForAd->Interactable);
  EXPECT_EQ(Scene.Get<FrictionlessCraftView>().LackingItems.Count(), 1)
      << "those of the last offer have gone";
}

TEST_F(FrictionlessCraftTest, TwoPressesPayOnce) {
  Offer();
  // The button is clicked on the view itself, twice in a row. The first click must already have
  // closed the offer, or a second request would be counted.
  for (int press = 0; press < 2; ++press)
    Scene.Get<FrictionlessCraftView>().ButtonAddResourcesForCoins->Click();
  EXPECT_EQ(CountCrafts(), 1);
  EXPECT_FALSE(IsOpen());
}

}  // namespace
}  // namespace ui::crafting
