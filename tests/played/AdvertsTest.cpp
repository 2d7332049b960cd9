/*
 * Plays the short breaks that a player without coins can take for a reward: bag slots, fuel slots,
 * fuel, double loot and missing craft materials. Most tests first leave a break early and see that
 * nothing is given, then sit through one and find the reward. TakeBreak and LeaveBreak hold the
 * shared part, so a test opens the right window, names the button and checks the result.
 */
#include "core/signals/ShowAlert.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "game/items/ActionExtensions.h"
#include "game/items/IContainerService.h"
#include "played/PlayedWindows.h"
#include "ui/ads/LoadAdView.h"
#include "ui/containers/DropContainerView.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/framework/IWindowsController.h"
#include "ui/fuel/FuelBurnerViewController.h"

namespace app {
namespace {

// A player without a coin takes short breaks instead.
struct AdvertsTest : PlayedWindows {
  static constexpr std::string_view Watch = "[VideoAdOrCoinsView] Button - ShowAd";
  static constexpr std::string_view TakeDouble = "[DropContainer] Button - TakeDouble";

  // With coins at zero the break is the way left to pay.
  AdvertsTest() { Player().ReplaceCoins(0); }

  std::string Window() { return Get<ui::IWindowsController>().Windows().front()->Name(); }
  // The world stands still for 15 seconds.
  void TakeBreak(std::string_view button) {
    Click(button);
    ASSERT_EQ(Window(), "LoadAd");
    EXPECT_EQ(Get<ui::ads::LoadAdView>().SecondsLeft->Text(), "15");
    // Hunger would change if the world went on during the break.
    const float hunger = Player().hunger().Value;
    Wait(14.5f);
    EXPECT_EQ(Window(), "LoadAd");
    // Half a second is left, and it is shown as 1: the seconds are rounded up.
    EXPECT_EQ(Get<ui::ads::LoadAdView>().SecondsLeft->Text(), "1");
    EXPECT_EQ(Player().hunger().Value, hunger);
    Wait(0.5f);
    EXPECT_NE(Window(), "LoadAd");
  }
  // Waits a full break's length after leaving, so a reward that still came late would be seen by
  // the caller.
  void LeaveBreak(std::string_view button) {
    Click(button);
    Wait(1);
    Tap(Key::Escape);
    Wait(15);
    EXPECT_NE(Window(), "LoadAd");
  }
};

TEST_F(AdvertsTest, GiveTheBagASlotUnlessThePlayerLeavesEarly) {
  const auto& bag = Get<ui::containers::InventoryView>();
  // The index equals the number of slots, so this is the first cell beyond them.
  const auto plus = [&] { Click(bag.GetItems()[bag.GetInventorySlots()]->Owner()); };
  Tap(Key::Tab);
  plus();
  // Closing the offer must leave the cell usable, so it is clicked again at once.
  Tap(Key::Escape);
  plus();
  LeaveBreak(Watch);
  EXPECT_EQ(bag.GetInventorySlots(), 10);
  EXPECT_EQ(Window(), "Equipment");

  for (const int slots : {11, 12}) {
    plus();
    TakeBreak(Watch);
    EXPECT_EQ(bag.GetInventorySlots(), slots);
    EXPECT_EQ(Window(), "Equipment");
  }
  Start(true);
  Tap(Key::Tab);
  // The view is fetched anew, since bag was taken from the run before Start.
  EXPECT_EQ(Get<ui::containers::InventoryView>().GetInventorySlots(), 12) << "a crash took the last one";
}

TEST_F(AdvertsTest, TheBreakGoesOnUnderAnAlert) {
  Tap(Key::Tab);
  const auto& bag = Get<ui::containers::InventoryView>();
  Click(bag.GetItems()[bag.GetInventorySlots()]->Owner());
  Click(Watch);
  Wait(5);
  core::ShowAlert(Game->Project().Get<engine::compose::SignalBus>(), "The disk is full.");
  Wait(2);
  // Escape closes the alert on top and not the break below it. 5 and 2 seconds have passed, so 8
  // of the 15 are left.
  Tap(Key::Escape);
  EXPECT_EQ(Window(), "LoadAd");
  EXPECT_EQ(Get<ui::ads::LoadAdView>().SecondsLeft->Text(), "8");
}

TEST_F(AdvertsTest, OpenAFuelSlot) {
  const ecs::Uid balloon = Get<ecs::GameContext>().balloonEntity()->uid().Value;
  Get<ecs::SignalContext>().CreateEntity().AddSignalOpenStation(balloon, ecs::StationType::FuelBurner);
  Wait(0.1f);
  // The second slot, which is still locked; its plus goes away once it is opened.
  const auto& slot = *Get<ui::fuel::FuelBurnerView>().FuelSlotItems.GetItems()[1];
  Click(slot.Owner());
  Tap(Key::Escape);
  EXPECT_EQ(Window(), "FuelBurner");
  Click(slot.Owner());
  LeaveBreak(Watch);
  EXPECT_TRUE(slot.Plus->IsActive());

  Click(slot.Owner());
  TakeBreak(Watch);
  EXPECT_FALSE(slot.Plus->IsActive());
  EXPECT_EQ(Window(), "FuelBurner");
}

TEST_F(AdvertsTest, FillHalfOfTheBurner) {
  auto& button = Game->World().Create("Fill").Add<engine::canvas::Button>();
  int filled = 0;
  // The offer is put on a button of the test's own, and the callback counts how often the reward
  // is given.
  Get<ui::fuel::FuelBurnerViewController>().OfferHalfOfMaxFuel(button, [&](auto) { ++filled; });
  button.Click();
  EXPECT_EQ(Window(), "LoadAd");
  // Ends with the break, or after 30 seconds if it never closes. The reward must then have come
  // exactly once.
  for (int i = 0; i < 30 && Window() == "LoadAd"; ++i) Wait(1);
  EXPECT_EQ(filled, 1);
}

TEST_F(AdvertsTest, GiveTwiceWhatACrateHolds) {
  auto& game = Get<ecs::GameContext>();
  ecs::GameEntity& crate = *game.GetGroup(ecs::GameMatcher::DropContainer()).First();
  // The crate's own random content goes first, so that the two ropes added below are all it holds.
  for (ecs::GameEntity& stack : game.GetEntitiesWithInContainer(crate.uid().Value)) stack.isDestroyed(true);
  Wait(0.1f);
  const ecs::Uid uid = crate.uid().Value;
  game::items::CreateAddItemInContainer(Get<ecs::ActionContext>(),
                                        {.ObjectType = ObjectType::Rope,
                                         .Count = 2,
                                         .ContainerUid = uid,
                                         .Source = ecs::ItemToContainerSource::GenerateContent});
  Wait(0.1f);
  // The save is an action that a later step carries out, so the wait must come before Start ends
  // this run.
  Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
  Wait(0.1f);
  Start(false);

  const auto open = [&] {
    Get<ecs::SignalContext>().CreateEntity().AddSignalOpenDropContainer(uid);
    Wait(0.1f);
  };
  open();
  LeaveBreak(TakeDouble);
  // Leaving early gives not even the single ropes, and the crate stays open for another try.
  EXPECT_EQ(InBag(ObjectType::Rope), 0);
  EXPECT_EQ(Window(), "DropContainer");
  TakeBreak(TakeDouble);
  // Two ropes in the crate make four in the bag.
  EXPECT_EQ(InBag(ObjectType::Rope), 4);
  EXPECT_FALSE(IsSeen(TakeDouble));

  // What the player lays into the crate himself is not doubled.
  Add(ObjectType::GoldBar, 2, *Get<ecs::GameContext>().GetEntityWithUid(uid));
  EXPECT_FALSE(IsSeen(TakeDouble));
  EXPECT_TRUE(IsSeen("[DropContainer] Button - TakeAll"));

  Start(false);
  // The ropes are still there after another start, and there are no more than before.
  EXPECT_EQ(InBag(ObjectType::Rope), 4);
}

TEST_F(AdvertsTest, StandInForWhatACraftLacks) {
  Tap(Key::C);
  // The cells are searched by object type, so the test does not depend on their order.
  for (const ui::containers::ContainerItemView* cell :
       Get<ui::crafting::FurnitureCraftContainerView>().Items.GetItems())
    if (cell->ObjectType == ObjectType::Bonfire) Click(cell->Owner());
  Click("[CraftStartView] - ButtonStart");
  // After an early end nothing is built, and the window is back where the craft can be started
  // again.
  LeaveBreak("[FrictionlessCraftView] Button - AddResourcesForAd");
  EXPECT_EQ(InBag(ObjectType::Bonfire), 0);
  EXPECT_EQ(Window(), "FurnitureBuild");

  Click("[CraftStartView] - ButtonStart");
  TakeBreak("[FrictionlessCraftView] Button - AddResourcesForAd");
  EXPECT_GE(InBag(ObjectType::Bonfire), 1);
  EXPECT_EQ(Window(), "FurnitureBuild");
}

}  // namespace
}  // namespace app
