/*
 * Checks crafting without a workbench, where the product goes to the bag or onto the body without
 * a countdown to wait for. Tests fill the bag, ask for a product on the Hands station, run frames
 * and compare the bag's text. When ingredients lack, the offer caught in Others.Offers is paid
 * through Pay; when room lacks, the offer of more room is taken through Accept.
 */
#include "ecs/model/action/CraftImmediately.h"
#include "ecs/model/action/FrictionlessCraft.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Equippable.h"
#include "engine/base/Errors.h"
#include "game/items/crafting/CraftingTest.h"

namespace game::items {
namespace {

using testing::ElementsAre;

// Crafts by hand, whose product comes into the bag at once.
struct ByHandTest : CraftingTest {
  // Accepts the latest offer to pay for missing ingredients.
  int Pay(CompleteActionSourceType how) {
    // The callback refers to this local, so it has to be called within the one frame run here.
    // Zero means that the craft did not go through.
    int thanks = 0;
    Action.CreateEntity().AddFrictionlessCraft(Others.Offers.back(), how, [&] { ++thanks; });
    RunFrame();
    return thanks;
  }
};

// A log gives two planks: two of the three logs are spent, which leaves Wood:1 and Plank:4.
TEST_F(ByHandTest, PlanksComeIntoTheBagAtOnce) {
  Put(Bag, 0, ObjectType::Wood, 3);
  for (int i = 0; i < 2; ++i) Ask(Hands, ObjectType::Plank);
  RunFrame();
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Wood:1 Plank:4 - -");
  EXPECT_EQ(State(1, Hands), "free");
  EXPECT_THAT(HeardSince(), ElementsAre("took 2 Plank", "took 2 Plank"));
}

// Four planks and four fibers pay for two spears. The second finds a spear already worn and goes
// to bag slot 2, the first that was empty before the craft, although slots 0 and 1 are empty in
// the end.
TEST_F(ByHandTest, ASpearIsPutOnWhenThereIsNone) {
  Put(Bag, 0, ObjectType::Plank, 4);
  Put(Bag, 1, ObjectType::Fiber, 4);
  Craft(Hands, ObjectType::WoodenSpear);
  EXPECT_EQ(Contents(Body), "WoodenSpear:1 - - -");
  Craft(Hands, ObjectType::WoodenSpear);
  EXPECT_EQ(Contents(Body), "WoodenSpear:1 - - -");
  EXPECT_EQ(Contents(Bag), "- - WoodenSpear:1 -");
}

TEST_F(ByHandTest, OfTwoSpearsOneIsPutOn) {
  ecs::GameEntity& slot = Slot(Workbench, 1);
  slot.AddObjectType(ObjectType::StoneSpear);
  slot.AddCount(2);
  slot.AddCoins(0);
  slot.isCompleted(true);
  // Stacks of 1 of 1 leave no room, so one spear is put on and the other stays in the workbench
  // slot until a stone is removed.
  for (int place = 0; place < 4; ++place) Put(Bag, place, ObjectType::Stone, 1, 1);
  Take(1);
  EXPECT_EQ(Contents(Body), "StoneSpear:1 - - -");
  EXPECT_EQ(State(1), "StoneSpear:1 ready");

  StackIn(Bag, 3)->isDestroyed(true);
  RunFrame();
  Take(1);
  EXPECT_EQ(Contents(Bag), "Stone:1 Stone:1 Stone:1 StoneSpear:1");
  EXPECT_EQ(State(1), "free");
}

// One of the two planks would fit beside the nineteen, and taking a single log frees no slot.
// Nothing is spent until room is bought; then 19 + 2 becomes 20 and a fifth slot with 1.
TEST_F(ByHandTest, MakesNothingWithoutRoomInTheBag) {
  Put(Bag, 0, ObjectType::Plank, 19);
  for (int slot = 1; slot < 4; ++slot) Put(Bag, slot, ObjectType::Wood, 2, 2);
  Craft(Hands, ObjectType::Plank);  // two of them
  EXPECT_EQ(Contents(Bag), "Plank:19 Wood:2 Wood:2 Wood:2");
  Accept(CompleteActionSourceType::Coins);
  EXPECT_EQ(Contents(Bag), "Plank:20 Wood:1 Wood:2 Wood:2 Plank:1");
}

TEST_F(ByHandTest, AFullBagHasRoomForWhatUsesUpAStack) {
  Put(Bag, 0, ObjectType::Wood, 3, 20);
  Put(Bag, 1, ObjectType::Stone, 9, 20);
  Put(Bag, 2, ObjectType::Plank, 2, 20);
  Put(Bag, 3, ObjectType::Fiber, 2, 20);
  Put(Body, 0, ObjectType::WoodenSpear, 1, 1);
  // Put gives no Equippable component, so the worn spear gets it here by hand.
  StackIn(Body, 0)->AddEquippable(ecs::EEquipmentType::Weapon);
  Ask(Hands, ObjectType::Bonfire);      // three logs, four stones
  Ask(Hands, ObjectType::WoodenSpear);  // two planks, two fibers
  RunFrame();
  RunFrame();
  // The logs go from 3 to 0 and the bonfire takes their slot, while the stones go from 9 to 5.
  // Planks and fibers are used up too, and the new spear takes the planks' slot.
  EXPECT_EQ(Contents(Bag), "Bonfire:1 Stone:5 WoodenSpear:1 -");
  EXPECT_THAT(HeardSince(), ElementsAre("took 1 Bonfire", "took 1 WoodenSpear")) << "nothing is asked";
}

TEST_F(ByHandTest, WhoBuildsNeedsTheProductAtOnce) {
  Put(Bag, 0, ObjectType::Plank, 3);
  for (int slot = 1; slot < 4; ++slot) Put(Bag, slot, ObjectType::Stone, 1, 1);
  std::string contents;
  // With a callback the product does not wait for the planks' slot to come free, as the bonfire
  // does in the test above. The callback is held back until room is bought, and the floor lands in
  // the fifth slot.
  Ask(Hands, ObjectType::WoodenFloor, [&] { contents = "placed"; });
  RunFrame();
  EXPECT_EQ(contents, "");
  Accept(CompleteActionSourceType::Coins);
  EXPECT_EQ(contents, "placed");
  EXPECT_EQ(Contents(Bag), "- Stone:1 Stone:1 Stone:1 WoodenFloor:1");
}

TEST_F(ByHandTest, CoinsStandInForWhatLacks) {
  Put(Bag, 0, ObjectType::Wood, 2);
  Player->ReplaceCoins(5);
  bool isDone = false;
  Ask(Hands, ObjectType::Bonfire, [&] { isDone = true; });  // three logs, four stones
  RunFrame();
  ASSERT_EQ(Others.Offers.size(), 1);
  const int price = Others.Offers[0].CoinsPrice;
  // One coin short is refused and leaves the logs; one coin over leaves a balance of 1. The price
  // is read from the offer, so the test does not depend on what the ingredients cost.
  Player->ReplaceCoins(price - 1);
  EXPECT_EQ(Pay(CompleteActionSourceType::Coins), 0);
  EXPECT_EQ(Contents(Bag), "Wood:2 - - -");

  Player->ReplaceCoins(price + 1);
  EXPECT_EQ(Pay(CompleteActionSourceType::Coins), 1);
  EXPECT_EQ(Contents(Bag), "- Bonfire:1 - -");
  EXPECT_EQ(Player->coins().Value, 1);
  EXPECT_TRUE(isDone);
  EXPECT_THAT(Others.Reported, ElementsAre("craft_item", "craft_item_instant"));
}

TEST_F(ByHandTest, WhatIsPaidForComesIntoAFullBagWithoutAComplaint) {
  Put(Bag, 0, ObjectType::Wood, 2);
  // The bag is full, but the two logs are used up by the craft and the bonfire takes over their
  // slot.
  for (int slot = 1; slot < 4; ++slot) Put(Bag, slot, ObjectType::Nail, 1, 1);
  Player->ReplaceCoins(50);
  Craft(Hands, ObjectType::Bonfire);
  ASSERT_EQ(Others.Offers.size(), 1);
  Pay(CompleteActionSourceType::Coins);
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Bonfire:1 Nail:1 Nail:1 Nail:1");
  EXPECT_TRUE(Signal.GetGroup(ecs::SignalMatcher::SignalFailAddItemToContainer()).IsEmpty());
}

TEST_F(ByHandTest, AnAdvertGivesMorePieces) {
  Craft(Hands, ObjectType::WoodenFloor);
  EXPECT_EQ(Pay(CompleteActionSourceType::Ads), 1);
  EXPECT_EQ(Contents(Bag), "WoodenFloor:4 - - -");
  Craft(Hands, ObjectType::Plank);  // which come in pairs
  EXPECT_EQ(Pay(CompleteActionSourceType::Ads), 1);
  EXPECT_EQ(Contents(Bag), "WoodenFloor:4 Plank:4 - -");
  StackIn(Bag, 1)->isDestroyed(true);
  RunFrame();
  Craft(Workbench, ObjectType::Rope);
  EXPECT_EQ(Pay(CompleteActionSourceType::Ads), 1);
  EXPECT_EQ(State(1), "Rope:3 in 9 s");

  // Nothing is taken when the slot has been filled in the meantime.
  Put(Bag, 1, ObjectType::Fiber, 1);
  // Pays the rope offer once more while the first rope still fills the one open slot. The fiber
  // listed here gives the payment something to take, so the unchanged bag proves that nothing was
  // spent.
  Others.Offers.back().ItemsToRemove = {{ObjectType::Fiber, 1}};
  Player->ReplaceCoins(100);
  HeardSince();
  EXPECT_EQ(Pay(CompleteActionSourceType::Coins), 0);
  EXPECT_EQ(Contents(Bag), "WoodenFloor:4 Fiber:1 - -");
  EXPECT_EQ(Player->coins().Value, 100);
  EXPECT_THAT(HeardSince(), ElementsAre("No free crafting slots", "a window"));
}

// Four floors for a break, and room for one.
struct FullBagTest : ByHandTest {
  FullBagTest() {
    Put(Bag, 0, ObjectType::WoodenFloor, 19);
    for (int slot = 1; slot < 4; ++slot) Put(Bag, slot, ObjectType::Stone, 1, 1);
    Craft(Hands, ObjectType::WoodenFloor);
    Pay(CompleteActionSourceType::Ads);
  }
};

TEST_F(FullBagTest, WhatFitsComesAtOnceAndRoomForTheRestIsOffered) {
  EXPECT_EQ(Contents(Bag), "WoodenFloor:20 Stone:1 Stone:1 Stone:1");
  RunFrame();
  Accept(CompleteActionSourceType::Coins);
  EXPECT_EQ(Contents(Bag), "WoodenFloor:20 Stone:1 Stone:1 Stone:1 WoodenFloor:3");
  EXPECT_EQ(State(1, Hands), "free");
}

TEST_F(FullBagTest, TheRestWaitsWhileOtherThingsAreMade) {
  // Gives a log to spend and an open plank stack: 1 + 2 makes Plank:3. The spent log frees slot 1,
  // and the three floors move there with the next request, which makes no planks for want of a
  // log.
  StackIn(Bag, 1)->ReplaceObjectType(ObjectType::Wood);
  StackIn(Bag, 2)->ReplaceObjectType(ObjectType::Plank);
  StackIn(Bag, 2)->ReplaceCapacity(20);
  Craft(Hands, ObjectType::Plank);
  EXPECT_EQ(Contents(Bag), "WoodenFloor:20 - Plank:3 Stone:1");
  EXPECT_EQ(State(1, Hands), "WoodenFloor:3 ready");
  Craft(Hands, ObjectType::Plank);
  EXPECT_EQ(Contents(Bag), "WoodenFloor:20 WoodenFloor:3 Plank:3 Stone:1");
}

TEST_F(ByHandTest, AnImmediateCraftNeedsNoIngredients) {
  Action.CreateEntity().AddCraftImmediately(ecs::CraftRequest{Hands, ObjectType::Axe, {}});
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Axe:1 - - -");

  // With a full bag the product waits in the slot until there is room.
  for (int slot = 1; slot < 4; ++slot) Put(Bag, slot, ObjectType::Wood, 1, 1);
  HeardSince();
  Action.CreateEntity().AddCraftImmediately(ecs::CraftRequest{Hands, ObjectType::Pickaxe, {}});
  RunFrame();
  EXPECT_THAT(HeardSince(), ElementsAre("ERROR! No space in the inventory", "a window"));
  EXPECT_EQ(Contents(Bag), "Axe:1 Wood:1 Wood:1 Wood:1");
  // Two places are freed, one for the pickaxe that waits and one for the planks asked for next.
  StackIn(Bag, 1)->isDestroyed(true);
  StackIn(Bag, 2)->isDestroyed(true);
  RunFrame();
  Action.CreateEntity().AddCraftImmediately(ecs::CraftRequest{Hands, ObjectType::Plank, {}});
  RunFrame();
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Axe:1 Pickaxe:1 Plank:2 Wood:1");
}

TEST_F(ByHandTest, AnUnknownRecipeCostsNothing) {
  Put(Bag, 0, ObjectType::Wood, 2);
  // The service is called directly, not through a request, so that the exception reaches the test.
  EXPECT_THAT([&] { Scene.Get<ICraftService>().InstantCraft(Hands, ObjectType::Apple, {}, 0); },
              testing::ThrowsMessage<engine::ArgumentError>(
                  "craftingTimeS should be greater then zero, craftedItemType: Apple"));
  EXPECT_EQ(State(1, Hands), "free");
}

}  // namespace
}  // namespace game::items
