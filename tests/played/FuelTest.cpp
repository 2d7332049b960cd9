/*
 * Follows fuel from the bag through the burner's window into the flight, and checks that the
 * balloon stays up as long as the window promises. Eight units are shown as 48 seconds, so a unit
 * lasts six seconds, and the waits are chosen around that. The fixture begins on an emptied folder
 * with a known load. Its helpers turn the view by fixed amounts from where he looks at first, so
 * each of them has to leave the view as it was before the next one is used.
 */
#include <filesystem>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/ObjectType.h"
#include "played/PlayedWindows.h"
#include "ui/containers/InventoryView.h"
#include "ui/fuel/FuelBurnerView.h"

namespace app {
namespace {

using ui::fuel::FuelBurnerView;

// A new game on the ground, with eight planks in the burner.
struct PlayedFuelTest : PlayedWindows {
  PlayedFuelTest() {
    // The running game goes first, then its files, and only then does a new one start. Otherwise
    // the old game could still use the folder, or the new one go on with what was saved.
    Game.reset();
    std::filesystem::remove_all(Folder);
    Start(false);
    auto& game = Get<ecs::GameContext>();
    ecs::GameEntity& slot = *game.GetGroup(ecs::GameMatcher::FuelSlot()).First();
    slot.ReplaceObjectType(ObjectType::Plank);
    slot.ReplaceFuel(8);
    // The slot and the balloon each keep an amount, and both must say eight for the window and the
    // flight to agree.
    game.balloonEntity()->ReplaceFuel(8);
    Wait(0.1f);
  }

  // From where he stands at first, the handle is to the left of the console.
  void OpenBurner() {
    MoveMouse({0, -200});
    Tap(Key::E);
    // A failed ASSERT leaves only this helper, and the test that called it runs on.
    ASSERT_TRUE(Burner().IsShow());
  }
  void CloseBurner() {
    Tap(Key::Escape);
    ASSERT_FALSE(Burner().IsShow());
    // Undoes the turn of OpenBurner, which the next helper relies on.
    MoveMouse({0, 200});
  }
  void PullHandle() {
    MoveMouse({-160, -160});
    Tap(Key::E);
    MoveMouse({160, 160});
  }

  FuelBurnerView& Burner() { return Get<FuelBurnerView>(); }
  ui::fuel::LinkableFuelSlotView& Slot(int index) { return *Burner().FuelSlotItems.GetItems()[index]; }
  // A space follows each name, the last one too, so the expected texts end with one. An empty slot
  // reads None.
  std::string ShownSlots() {
    std::string text;
    for (const auto* slot : Burner().FuelSlotItems.GetItems())
      text += std::string(engine::NameOf(slot->ObjectType())) + " ";
    return text;
  }
  // The first number counts stacks in the bag, the second slots of the burner.
  void DragToSlot(int from, int to) {
    const auto& stack = *Get<ui::containers::InventoryView>().GetItems()[from];
    Mouse(PointerStep::Down, PixelOf(stack.Owner()));
    Mouse(PointerStep::Move, PixelOf(Slot(to).Owner()));
    Mouse(PointerStep::Up, PixelOf(Slot(to).Owner()));
  }
  float Fuel() { return Get<ecs::GameContext>().balloonEntity()->fuel().Value; }
  float Height() { return At("FurnitureContainer").Y; }
  bool IsFlying() { return Get<ecs::MatchContext>().isPlayerFly(); }
};

TEST_F(PlayedFuelTest, FliesAsFarAsTheBurnerSaysThenGathersMoreAndFliesOn) {
  OpenBurner();
  EXPECT_EQ(Burner().Fuel->Text(), "8/200");
  EXPECT_EQ(Burner().Duration->Text(), "0:48");
  CloseBurner();

  PullHandle();
  // Twenty seconds burn 20 / 6 = 3.3 units of the eight, which leaves about 4.7.
  Wait(20);
  EXPECT_GT(Height(), 5);
  EXPECT_NEAR(Fuel(), 4.6f, 0.2f);
  // After 46 seconds there is fuel for two more, and after 49 there is none.
  Wait(26);
  EXPECT_TRUE(IsFlying());
  Wait(3);
  EXPECT_FALSE(IsFlying());
  Wait(15);
  EXPECT_NEAR(Height(), 0, 0.01f);
  // An empty burner must not lift him again.
  PullHandle();
  EXPECT_FALSE(IsFlying());

  Give(ObjectType::Wood, 3);
  OpenBurner();
  EXPECT_EQ(Burner().Fuel->Text(), "0/200");
  // Three pieces of wood give six units, two for each, and leave the bag.
  Click("[FuelBurnerView] Button - AddFuel");
  EXPECT_EQ(Burner().Fuel->Text(), "6/200");
  EXPECT_EQ(Bag(3), "Apple:2 BottleOfWater:2 -");
  CloseBurner();
  PullHandle();
  Wait(5);
  EXPECT_TRUE(IsFlying());
  EXPECT_GT(Height(), 3);
}

TEST_F(PlayedFuelTest, OneKeyFillsTheEmptyBurner) {
  Give(ObjectType::Gasoline, 1);
  PullHandle();
  // Outlasts the 48 seconds of the planks, so that the burner is empty.
  Wait(50);
  ASSERT_FALSE(IsFlying());
  Tap(Key::G);
  ASSERT_TRUE(Burner().IsShow());
  EXPECT_EQ(Burner().Fuel->Text(), "10/200");
  EXPECT_EQ(ShownSlots(), "Gasoline None None None ");
}

TEST_F(PlayedFuelTest, FuelIsDraggedOntoASlotThatWasPaidFor) {
  Give(ObjectType::Gasoline, 2);
  Give(ObjectType::Stone, 2);
  Give(ObjectType::Coal, 1);
  Player().ReplaceCoins(60);
  OpenBurner();
  const auto worth = [this](int slot) {
    const auto& stack = *Get<ui::containers::InventoryView>().GetItems()[slot];
    return stack.TextFuelCount->Owner().IsActive() ? stack.TextFuelCount->Text() : "";
  };
  // Two cans at ten units each. The first two places hold the apples and the water.
  EXPECT_EQ(worth(2), "20");
  EXPECT_EQ(worth(3), "") << "stones don't burn";
  EXPECT_EQ(worth(4), "3");

  DragToSlot(2, 0);  // there are planks
  DragToSlot(2, 2);  // that one is locked
  EXPECT_EQ(ShownSlots(), "Plank None None None ");
  Click(Slot(2).Owner());
  Click("[ActionForCoins] Button - Take for coins");
  // The slot costs 50 of his 60 coins.
  EXPECT_EQ(Player().coins().Value, 10);
  DragToSlot(2, 2);
  // The stones are refused and stay in the bag, so the burner holds 8 + 20 = 28.
  DragToSlot(3, 2);
  EXPECT_EQ(ShownSlots(), "Plank None Gasoline None ");
  EXPECT_EQ(Burner().Fuel->Text(), "28/200");
  EXPECT_EQ(Bag(4), "Apple:2 BottleOfWater:2 - Stone:2");

  CloseBurner();
  Tap(Key::Tab);
  EXPECT_EQ(worth(4), "") << "this window burns nothing";
}

TEST_F(PlayedFuelTest, WhoHasPaidForASlotHasIt) {
  Wait(1);
  Player().ReplaceCoins(60);
  OpenBurner();
  Click(Slot(2).Owner());
  Game->World().Find("[ActionForCoins] Button - Take for coins")->Get<engine::canvas::Button>()->Click();
  // Whenever the power goes, coins and slots must tell the same story: all 60 coins and one open
  // slot, or fewer coins and two. A payment without its slot fails here.
  CutPowerInEachFrame([this] {
    int open = 0;
    for (const ecs::GameEntity& slot : Get<ecs::GameContext>().GetGroup(ecs::GameMatcher::FuelSlot()))
      open += slot.isAvailable();
    EXPECT_EQ(open, Player().coins().Value == 60 ? 1 : 2);
  });
}

TEST_F(PlayedFuelTest, AFlightGoesOnWithTheFuelThatWasLeft) {
  PullHandle();
  Wait(20);
  Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
  Wait(0.1f);
  const float left = Fuel();
  Start(false);
  EXPECT_TRUE(IsFlying());
  EXPECT_NEAR(Fuel(), left, 0.1f);
  // With 4.7 units left the flight has 28 seconds to go: he still flies after 25 and no longer
  // after 30.
  Wait(left * 6 - 3);
  EXPECT_TRUE(IsFlying());
  Wait(5);
  EXPECT_FALSE(IsFlying());
  EXPECT_EQ(Fuel(), 0);
}

}  // namespace
}  // namespace app
