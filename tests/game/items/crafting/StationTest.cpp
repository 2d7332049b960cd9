/*
 * Checks crafting at a workbench, where a product counts down in a slot and is then taken out.
 * Tests ask for ropes, let time pass with Run and read the slots through State and the bag through
 * Contents. Offers to unlock a slot, speed up a craft or make room are answered through Accept.
 * Some tests fill slots directly to begin with a finished or half-done craft.
 */
#include "core/settings/ObjectsSettingBase.h"
#include "ecs/model/action/SpeedUpCraftingItem.h"
#include "ecs/model/action/UnlockCraftingSlot.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/UtcEndDateTime.h"
#include "game/items/crafting/CraftingTest.h"

namespace game::items {
namespace {

using testing::ElementsAre;

// Crafts in the slots of a workbench.
struct StationTest : CraftingTest {
  // Leaves finished ropes in the first slot.
  void LeaveRopes(int count) {
    // Bag slot 0 must be empty before this and is empty again afterwards, as the rope spends the
    // four fibers. The count is changed while the rope is in the making, and ten seconds finish
    // it.
    Put(Bag, 0, ObjectType::Fiber, 4);
    Craft(Workbench, ObjectType::Rope);
    Slot(Workbench, 1).ReplaceCount(count);
    Run(10);
  }
  void FillBag() {
    for (int slot = 0; slot < 4; ++slot)
      if (!StackIn(Bag, slot)) Put(Bag, slot, ObjectType::Stone, 1, 1);
  }
};

TEST_F(StationTest, ARopeTakesItsTimeAndItsFibers) {
  Put(Bag, 0, ObjectType::Fiber, 6);
  bool isBegun = false;
  Ask(Workbench, ObjectType::Rope, [&] { isBegun = true; });
  RunFrame();
  EXPECT_TRUE(isBegun);
  EXPECT_EQ(Contents(Bag), "Fiber:2 - - -");
  // State cuts the seconds to whole ones: just under ten are left after the first frame, and less
  // than one after 9.9 more, which reads as 0.
  EXPECT_EQ(State(1), "Rope:1 in 9 s");
  Run(9.9f);
  EXPECT_EQ(State(1), "Rope:1 in 0 s");
  Run(0.1f);
  EXPECT_EQ(State(1), "Rope:1 ready");

  Take(1);
  EXPECT_EQ(State(1), "free");
  EXPECT_EQ(Contents(Bag), "Fiber:2 Rope:1 - -");
  EXPECT_THAT(HeardSince(), ElementsAre("took 1 Rope"));
  RunFrame();
  // The end time has to go with the product, or it would still be there when the slot is used
  // again.
  EXPECT_FALSE(Slot(Workbench, 1).hasUtcEndDateTime());
  EXPECT_THAT(Others.Reported, ElementsAre("craft_item"));
}

TEST_F(StationTest, NothingIsTakenWhenTheLastIngredientLacks) {
  Put(Bag, 0, ObjectType::Plank, 2);
  Put(Bag, 1, ObjectType::Fiber, 2);
  Put(Bag, 2, ObjectType::Flint, 1);
  Craft(Workbench, ObjectType::StoneSpear);  // which needs three flints and a rope as well
  EXPECT_EQ(Contents(Bag), "Plank:2 Fiber:2 Flint:1 -");
  EXPECT_EQ(State(1), "free");

  ASSERT_EQ(Others.Offers.size(), 1);
  const ecs::FrictionlessCraftRequest& offer = Others.Offers[0];
  EXPECT_EQ(offer.InitialCraftCount, 1);
  std::string lacking;
  for (const ecs::LackingItem& item : offer.LackingItems)
    lacking += std::string(engine::NameOf(item.Type)) + " " + engine::ToText(item.InventoryCount) + "/" +
               engine::ToText(item.RequiredCount) + " ";
  EXPECT_EQ(lacking, "Flint 1/3 Rope 0/1 ");
  std::string taken;
  for (const ecs::ItemVo& item : offer.ItemsToRemove)
    taken += std::string(engine::NameOf(item.Type)) + " " + engine::ToText(item.Count) + " ";
  EXPECT_EQ(taken, "Plank 2 Fiber 2 Flint 1 ");
  const auto priceOf = [](ObjectType type) {
    return Settings().Get<core::settings::ObjectsSettingBase>().GetObject(type).CoinsEquivalentPerOne;
  };
  // The price covers what lacks: 3 - 1 flints and one rope, which is priced as a rope and not as
  // its fibers.
  EXPECT_EQ(offer.CoinsPrice, 2 * priceOf(ObjectType::Flint) + priceOf(ObjectType::Rope));
}

TEST_F(StationTest, TwoPressesInOneFrameSpendTheFibersOnce) {
  const ecs::Uid other = CreateStation(Game, Uids, {}, StationType::Workbench).uid().Value;
  Put(Bag, 0, ObjectType::Fiber, 4);
  // Opened so that the second request at this workbench fails for want of fibers and not of a
  // slot. The third request shows that two stations do not spend the same fibers either.
  Slot(Workbench, 2).isAvailable(true);
  for (const ecs::Uid station : {Workbench, Workbench, other}) Ask(station, ObjectType::Rope);
  RunFrame();
  EXPECT_EQ(State(1) + ", " + State(2) + ", " + State(1, other), "Rope:1 in 9 s, free, free");
  EXPECT_EQ(Contents(Bag), "- - - -");
}

TEST_F(StationTest, ASecondCraftAtATimeNeedsASecondSlot) {
  Put(Bag, 0, ObjectType::Fiber, 20);
  Craft(Workbench, ObjectType::Rope);
  Craft(Workbench, ObjectType::Rope);
  EXPECT_EQ(State(2), "locked");
  Accept(CompleteActionSourceType::Coins);
  EXPECT_EQ(Price, 10);
  EXPECT_EQ(State(2), "Rope:1 in 9 s");
  EXPECT_THAT(HeardSince(), ElementsAre("unlocked 2 for 10"));

  // The other two without a craft, by their own buttons.
  for (const int slot : {3, 4}) {
    Action.CreateEntity().AddUnlockCraftingSlot(Slot(Workbench, slot).uid().Value, nullptr);
    RunFrame();
    Accept(CompleteActionSourceType::Ads);
    EXPECT_EQ(State(slot), "free");
  }
  HeardSince();
  // Slots 3 and 4 take two of these three ropes and the third is refused. Four ropes in the making
  // have cost 16 of the 20 fibers, which leaves 4.
  for (int i = 0; i < 3; ++i) Craft(Workbench, ObjectType::Rope);
  EXPECT_EQ(State(4), "Rope:1 in 9 s");
  EXPECT_THAT(HeardSince(), ElementsAre("No free crafting slots", "a window"));
  EXPECT_EQ(Contents(Bag), "Fiber:4 - - -");
}

TEST_F(StationTest, ACraftIsSpedUpForItsPrice) {
  Put(Bag, 0, ObjectType::Fiber, 20);
  // The offer names the same price of 3 whichever way is chosen, but the signal tells 0 when an
  // advert was watched.
  const auto hurry = [&](CompleteActionSourceType how) {
    Craft(Workbench, ObjectType::Rope);
    Action.CreateEntity().AddSpeedUpCraftingItem(Slot(Workbench, 1).uid().Value);
    RunFrame();
    Accept(how);
    EXPECT_EQ(Price, 3);
    EXPECT_EQ(State(1), "Rope:1 ready");
    Take(1);
  };
  hurry(CompleteActionSourceType::Coins);
  EXPECT_THAT(HeardSince(), ElementsAre("hurried for 3", "took 1 Rope"));
  hurry(CompleteActionSourceType::Ads);
  EXPECT_THAT(HeardSince(), ElementsAre("hurried for 0", "took 1 Rope"));

  // It may be ready before the player has made up his mind. Then he gets back what he has paid.
  Craft(Workbench, ObjectType::Rope);
  Action.CreateEntity().AddSpeedUpCraftingItem(Slot(Workbench, 1).uid().Value);
  Run(10.1f);
  EXPECT_EQ(State(1), "Rope:1 ready");
  // Accept charges nothing, so the refund of a payment in coins shows as three coins more than
  // before. After an advert there is nothing to give back.
  const int coins = Player->coins().Value;
  Accept(CompleteActionSourceType::Ads);
  EXPECT_EQ(Player->coins().Value, coins);
  Action.CreateEntity().AddSpeedUpCraftingItem(Slot(Workbench, 1).uid().Value);
  RunFrame();
  Accept(CompleteActionSourceType::Coins);
  EXPECT_EQ(Player->coins().Value, coins + 3);
  EXPECT_THAT(HeardSince(), ElementsAre());
}

TEST_F(StationTest, WhatDoesNotFitIntoTheBagStaysInItsSlot) {
  LeaveRopes(3);
  FillBag();
  // With no room for even one rope the three stay together, and they move as one stack into the
  // fifth slot once it is bought.
  Take(1);
  EXPECT_EQ(State(1), "Rope:3 ready");
  Accept(CompleteActionSourceType::Coins);
  EXPECT_EQ(State(1), "free");
  EXPECT_EQ(Contents(Bag), "Stone:1 Stone:1 Stone:1 Stone:1 Rope:3");
}

TEST_F(StationTest, TwoPressesInOneFrameTakeAProductOnce) {
  LeaveRopes(1);
  const ecs::Uid slot = Slot(Workbench, 1).uid().Value;
  for (int i = 0; i < 2; ++i) Action.CreateEntity().AddTakeCraftedItem(slot);
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Rope:1 - - -");
}

TEST_F(StationTest, OfTwoHatsTakenInOneFrameOneIsPutOn) {
  // The slots are filled as if their crafts had ended, and both hats are asked for before a frame
  // runs. The body has one place for a hat, so the other must go to the bag and not be lost or put
  // on top of the first.
  for (const int index : {1, 2}) {
    ecs::GameEntity& slot = Slot(Workbench, index);
    slot.isAvailable(true);
    slot.AddObjectType(ObjectType::Hat);
    slot.AddCount(1);
    slot.AddCoins(0);
    slot.isCompleted(true);
    Action.CreateEntity().AddTakeCraftedItem(slot.uid().Value);
  }
  RunFrame();
  RunFrame();
  EXPECT_EQ(Contents(Body), "- Hat:1 - -");
  EXPECT_EQ(Contents(Bag), "Hat:1 - - -");
  EXPECT_EQ(State(1) + ", " + State(2), "free, free");
}

TEST_F(StationTest, CraftsGoOnWhileTheGameIsOff) {
  const auto load = [&](int index, int secondsLeft) {
    ecs::GameEntity& slot = Slot(Workbench, index);
    slot.isAvailable(true);
    slot.AddObjectType(ObjectType::Rope);
    slot.AddCount(1);
    slot.AddCoins(3);
    slot.isInProcessing(true);
    // The slot gets an end time but no countdown, which the frame has to work out from the clock.
    slot.AddUtcEndDateTime(Scene.Get<core::IDateTimeService>().UtcNow() +
                           engine::TimeSpan::FromSeconds(secondsLeft));
  };
  constexpr int year = 365 * 24 * 60 * 60;
  // An end 300 seconds ago means ready, and 8 seconds ahead reads as 7 after a frame. A year ahead
  // is cut to the ten seconds of the recipe and reads as 9.
  load(1, -300);
  load(2, 8);
  load(3, year);  // the clock has been set back
  RunFrame();
  EXPECT_EQ(State(1), "Rope:1 ready");
  EXPECT_EQ(State(2), "Rope:1 in 7 s");
  EXPECT_EQ(State(3), "Rope:1 in 9 s");
}

TEST_F(StationTest, CraftsGoOnWhileTheComputerSleeps) {
  const auto sleep = [this](double seconds) { Frames.RunFrame(seconds); };
  Put(Bag, 0, ObjectType::Fiber, 8);
  Craft(Workbench, ObjectType::Rope);
  Slot(Workbench, 2).isAvailable(true);
  sleep(6);
  EXPECT_EQ(State(1), "Rope:1 in 4 s");
  // The request is made before the long frame and handled in it. The six seconds count for the
  // first rope, which gets ready, but not for the new one, which still has its full time ahead.
  Ask(Workbench, ObjectType::Rope);
  sleep(6);
  EXPECT_EQ(State(1), "Rope:1 ready");
  EXPECT_EQ(State(2), "Rope:1 in 9 s") << "it began after that";
}

}  // namespace
}  // namespace game::items
