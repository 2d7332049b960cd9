/*
 * Plays with the bag, crates, chests and clothes by mouse and keys, and reads the outcome from the
 * windows and from the player's entity. Bag() and Shown() write the first slots as text, such as
 * "Apple:2 -" for a stack of two apples and an empty slot, so one comparison covers kind, count
 * and order. Where a test needs special contents, it gives them to the player or adds them to a
 * container before it opens the window. Several tests press twice within one frame or close a
 * window in mid-action, since the windows must not keep anything from that.
 */
#include "ecs/model/GameMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "engine/canvas/Button.h"
#include "played/PlayedWindows.h"
#include "ui/containers/CharacterEquipmentView.h"
#include "ui/containers/ChestView.h"
#include "ui/containers/DropContainerView.h"
#include "ui/containers/EquipmentView.h"
#include "ui/containers/InventoryView.h"
#include "ui/containers/slots/DragView.h"
#include "ui/framework/IWindowsController.h"
#include "ui/hud/interact/InteractView.h"

namespace app {
namespace {

using namespace ui::containers;

struct BagTest : PlayedWindows {
  engine::input::Input& Hands() { return Game->Project().Get<engine::input::Input>(); }
  // Plays a whole drag. The target's pixel is looked up again before the release, so a slot that
  // moves during the drag is still hit.
  void Drag(const LinkableItemSlot& from, const LinkableItemSlot& to) {
    Mouse(PointerStep::Down, PixelOf(from.Owner()));
    Mouse(PointerStep::Move, PixelOf(to.Owner()));
    Mouse(PointerStep::Up, PixelOf(to.Owner()));
  }
  // Counts from 0 and also reaches slots that are shown but not yet bought.
  LinkableItemSlot& BagSlot(int index) { return *Get<InventoryView>().GetItems()[index]; }
};

TEST_F(BagTest, ThePlayerSortsHisBagAndEats) {
  EXPECT_TRUE(Hands().IsCursorLocked());
  Tap(Key::Tab);
  EXPECT_FALSE(Hands().IsCursorLocked());
  EXPECT_TRUE(Get<ecs::GameContext>().isGamePaused());
  EXPECT_EQ(Get<InventoryView>().GetInventorySlots(), 10);
  // The other tests rely on this starting bag, too: apples in slot 0, water in slot 1, and the
  // rest empty.
  ASSERT_EQ(Bag(3), "Apple:2 BottleOfWater:2 -");
  EXPECT_FALSE(IsSeen("[InventoryView] Button - Use"));

  Click(BagSlot(0).Owner());
  EXPECT_TRUE(IsSeen("[InventoryView] Button - Use"));
  EXPECT_FALSE(IsSeen("[InventoryView] Button - PutOn"));
  Click("[InventoryView] Button - Split");
  EXPECT_EQ(Bag(3), "Apple:1 BottleOfWater:2 Apple:1");
  EXPECT_FALSE(IsSeen("[InventoryView] Button - Split"));  // one apple is no heap

  // The three drags cover the three cases: onto an empty slot the stack moves, onto another kind
  // the two change places, and onto the same kind they become one heap.
  Drag(BagSlot(2), BagSlot(4));
  EXPECT_EQ(Bag(5), "Apple:1 BottleOfWater:2 - - Apple:1");
  Drag(BagSlot(4), BagSlot(1));
  EXPECT_EQ(Bag(5), "Apple:1 Apple:1 - - BottleOfWater:2");
  Drag(BagSlot(0), BagSlot(1));
  EXPECT_EQ(Bag(5), "- Apple:2 - - BottleOfWater:2");

  EXPECT_TRUE(IsSeen("VitalParametersView")) << "he would eat blindly";
  // Leaves room above, so that the effect of an apple isn't cut off at a full stomach.
  Player().ReplaceHunger(50);
  Click("[InventoryView] Button - Use");
  EXPECT_EQ(Bag(2), "- Apple:1");
  EXPECT_GT(Player().hunger().Value, 52);
  // Two presses that come in the same frame, as after a stall.
  const float hunger = Player().hunger().Value;
  auto& use = *Game->World().Find("[InventoryView] Button - Use")->Get<engine::canvas::Button>();
  // Calls the button directly, since a click with the mouse might let a frame pass in between.
  for (int press = 0; press < 2; ++press) use.Click();
  Wait(0.1f);
  EXPECT_EQ(Bag(2), "- -");
  // An apple is worth about 12. Eaten twice, the last one would have given 24.
  EXPECT_NEAR(Player().hunger().Value, hunger + 12, 0.5f) << "one apple is eaten once";
  EXPECT_FALSE(IsSeen("[InventoryView] Button - Use"));

  Tap(Key::Escape);
  EXPECT_FALSE(Get<InventoryView>().IsShow());
  EXPECT_TRUE(Hands().IsCursorLocked());
  EXPECT_FALSE(Get<ecs::GameContext>().isGamePaused());
}

// If the second press opened the bag once more or left something behind, a single Escape would not
// lead back to the game.
TEST_F(BagTest, TwoPressesInOneFrameOpenItOnce) {
  auto& button = *Game->World().Find("[InteractView] Button - Inventory")->Get<engine::canvas::Button>();
  button.Click();
  button.Click();
  Wait(0.1f);
  Tap(Key::Escape);
  EXPECT_TRUE(IsSeen("InteractView"));
}

// Leaves the recipes by each of three keys. None of them may lead back to the bag, although the
// recipes were opened from there.
TEST_F(BagTest, FromTheBagCLeadsToWhatCanBeMadeAndNotBack) {
  for (const Key leave : {Key::C, Key::Tab, Key::Escape}) {
    Tap(Key::Tab);
    Press(Key::C);
    // Asked before any waiting, so that a pointer locked for a moment between the two windows
    // would be noticed.
    EXPECT_FALSE(Hands().IsCursorLocked()) << "the pointer stays where it is";
    Wait(0.1f);
    EXPECT_FALSE(IsSeen("EquipmentView"));
    EXPECT_TRUE(IsSeen("FurnitureCraftContainerView"));
    Tap(leave);
    EXPECT_TRUE(IsSeen("InteractView"));
  }
}

TEST_F(BagTest, ADoubleClickOnTheHammerMakesNothing) {
  // With wood in the bag a stray click on a recipe could use something up, which the comparison of
  // the bag would show.
  Give(ObjectType::Wood, 3);
  Tap(Key::Tab);
  // Looked up only once. The second click has to go to the same pixel, whatever window lies there
  // by then.
  const engine::Vector2 hammer = PixelOf(*Game->World().Find("[EquipmentView] Button - Craft"));
  const std::string before = Bag(5);
  for (int click = 0; click < 2; ++click) {
    Mouse(PointerStep::Down, hammer);
    Mouse(PointerStep::Up, hammer);
  }
  EXPECT_TRUE(IsSeen("FurnitureCraftContainerView"));
  EXPECT_EQ(Bag(5), before);
}

// Both windows are asked for before a frame has passed. The crafts win, and one C is enough to
// leave, so no bag is waiting beneath them.
TEST_F(BagTest, TheBagAndTheCraftsInOneFrameDoNotLieOnEachOther) {
  auto& hud = Get<ui::hud::InteractView>();
  hud.ButtonCraft->Click();
  hud.ButtonInventory->Click();
  Wait(0.1f);
  EXPECT_TRUE(IsSeen("FurnitureCraftContainerView"));
  Tap(Key::C);
  EXPECT_TRUE(IsSeen("InteractView"));
}

TEST_F(BagTest, AfterADragBesideAllSlotsTheStackIsStillSelected) {
  Tap(Key::Tab);
  const auto& name = *Get<InventoryView>().ItemNameInfoView;
  const engine::Vector2 apple = PixelOf(BagSlot(0).Owner());
  Mouse(PointerStep::Down, apple);
  // This corner of the screen belongs to no slot. The name is hidden during the drag and has to
  // come back with the selection.
  Mouse(PointerStep::Move, {5, 5});
  EXPECT_FALSE(name.IsShow());
  Mouse(PointerStep::Up, {5, 5});
  EXPECT_TRUE(IsSeen("[InventoryView] Button - Use"));
  EXPECT_TRUE(name.IsShow());
  EXPECT_EQ(name.TextItemName->Text(), "Apple");
}

TEST_F(BagTest, ThrowingAwayNeedsAConfirmation) {
  Tap(Key::Tab);
  Click(BagSlot(1).Owner());
  Click("[InventoryView] Button - Drop");
  // Escape answers the question with no. It must close only the question, for the next click needs
  // the bag to be open still.
  Tap(Key::Escape);
  EXPECT_EQ(Bag(2), "Apple:2 BottleOfWater:2");
  Click("[InventoryView] Button - Drop");
  Click("[ConfirmationView] Button - Confirm");
  EXPECT_EQ(Bag(2), "Apple:2 -");
  EXPECT_TRUE(Get<InventoryView>().IsShow());
  Tap(Key::Tab);
  EXPECT_FALSE(Get<InventoryView>().IsShow());
}

TEST_F(BagTest, ClosingTheBagEndsADrag) {
  Tap(Key::Tab);
  Mouse(PointerStep::Down, PixelOf(BagSlot(0).Owner()));
  Mouse(PointerStep::Move, PixelOf(BagSlot(3).Owner()));
  EXPECT_TRUE(Get<DragView>().Slot->Owner().IsActive());
  Tap(Key::Escape);
  // The button is released when the bag is already closed, so no slot receives the release. The
  // drag must have ended with the window.
  Mouse(PointerStep::Up, PixelOf(BagSlot(3).Owner()));
  Tap(Key::Tab);
  EXPECT_FALSE(Get<DragView>().Slot->Owner().IsActive());
  EXPECT_EQ(Bag(4), "Apple:2 BottleOfWater:2 - -");
  // A second drag of the same stack, because a view that remembers what it showed last could leave
  // its slot hidden.
  Mouse(PointerStep::Down, PixelOf(BagSlot(0).Owner()));
  Mouse(PointerStep::Move, PixelOf(BagSlot(3).Owner()));
  EXPECT_TRUE(Get<DragView>().Slot->Owner().IsActive()) << "the same stack is seen again";
}

TEST_F(BagTest, ALargerBagCostsCoins) {
  // With 10 slots the index is 10, which is the first slot behind the player's own.
  const auto press = [this] { Click(BagSlot(Get<InventoryView>().GetInventorySlots()).Owner()); };
  // A slot costs 20 coins. With 19 nothing may change; with 50 there remain 30.
  Player().ReplaceCoins(19);
  Tap(Key::Tab);
  press();
  Click("[ActionForCoins] Button - Take for coins");
  EXPECT_EQ(Get<InventoryView>().GetInventorySlots(), 10);
  EXPECT_EQ(Player().coins().Value, 19);
  Tap(Key::Escape);

  Player().ReplaceCoins(50);
  // The bag need not be opened again, since Escape has closed only the offer.
  press();
  Click("[ActionForCoins] Button - Take for coins");
  EXPECT_EQ(Get<InventoryView>().GetInventorySlots(), 11);
  EXPECT_EQ(Player().coins().Value, 30);
  EXPECT_FALSE(IsSeen("[ActionForCoins] Button - Take for coins"));
  EXPECT_TRUE(Get<InventoryView>().IsShow());

  // Neither the coins nor the slot may be lost by a new start.
  Start(true);
  EXPECT_EQ(Player().coins().Value, 30);
  Tap(Key::Tab);
  EXPECT_EQ(Get<InventoryView>().GetInventorySlots(), 11) << "the slot is paid for";
}

TEST_F(BagTest, WhatThePlayerPutsOnIsSeenOnHisLikeness) {
  // Looks up the garment on the figure. A type that the figure doesn't have counts as not worn.
  const auto wears = [this](ObjectType type) {
    for (const CharacterEquipmentItem* item : Get<CharacterEquipmentView>().EquipmentItems())
      if (item->ItemType == type) return item->Owner().IsActive();
    return false;
  };
  Give(ObjectType::Hat, 1);
  Give(ObjectType::Goggles, 1);
  Tap(Key::Tab);
  ASSERT_EQ(Bag(4), "Apple:2 BottleOfWater:2 Hat:1 Goggles:1");
  const auto& equipment = Get<EquipmentView>();
  const LinkableItemSlot& head = *equipment.GetItem(ecs::EEquipmentType::Helmet).Value;
  EXPECT_FALSE(wears(ObjectType::Hat));

  Click(BagSlot(2).Owner());
  Click("[InventoryView] Button - PutOn");
  EXPECT_EQ(head.ObjectType(), ObjectType::Hat);
  EXPECT_TRUE(wears(ObjectType::Hat));

  // Goggles are no boots, so the slot refuses them and they return to where they came from.
  Drag(BagSlot(3), *equipment.GetItem(ecs::EEquipmentType::Boots).Value);
  EXPECT_EQ(Bag(4), "Apple:2 BottleOfWater:2 - Goggles:1");
  // The head is taken by the hat. The two change places, and the hat lands in slot 3, from which
  // the goggles came.
  Drag(BagSlot(3), head);
  EXPECT_EQ(Bag(4), "Apple:2 BottleOfWater:2 - Hat:1");
  EXPECT_TRUE(wears(ObjectType::Goggles));
  EXPECT_FALSE(wears(ObjectType::Hat));

  Drag(head, BagSlot(2));
  EXPECT_EQ(Bag(4), "Apple:2 BottleOfWater:2 Goggles:1 Hat:1");
  EXPECT_FALSE(wears(ObjectType::Goggles));
  EXPECT_FALSE(head.IsBound());
  // Asking for a kind of equipment without a slot is an error and not an empty result.
  EXPECT_THROW(equipment.GetItem(ecs::EEquipmentType::Gloves), engine::Error);
}

// The window with the recipes shows the bag, too, but not what the player wears.
TEST_F(BagTest, WhatWasTakenOffCanBeDragged) {
  Give(ObjectType::Hat, 1);
  Give(ObjectType::Goggles, 1);
  Tap(Key::C);
  // The hat is put on first, then the goggles push it off the head and into their own slot, 3.
  // Slot 2 stays empty.
  for (const int slot : {2, 3}) {
    Click(BagSlot(slot).Owner());
    Click("[InventoryView] Button - PutOn");
  }
  ASSERT_EQ(Bag(4), "Apple:2 BottleOfWater:2 - Hat:1");
  Drag(BagSlot(3), BagSlot(0));
  EXPECT_EQ(Bag(4), "Hat:1 BottleOfWater:2 - Apple:2");
}

TEST_F(BagTest, CratesAreEmptiedStackByStackOrAtOnce) {
  auto& game = Get<ecs::GameContext>();
  const std::vector<ecs::GameEntity*> crates = game.GetGroup(ecs::GameMatcher::DropContainer()).ToVector();
  // at() throws if there are fewer than two crates, so the test fails clearly.
  ecs::GameEntity &crate = *crates.at(0), &other = *crates.at(1);
  for (const ecs::GameEntity* each : {&crate, &other})
    for (ecs::GameEntity& stack : game.GetEntitiesWithInContainer(each->uid().Value)) stack.isDestroyed(true);
  // The old contents are only marked until now. They have to be gone before new stacks come in, or
  // the slots would be filled differently.
  Wait(0.1f);
  for (const ObjectType type : {ObjectType::Plank, ObjectType::Coin, ObjectType::Rope}) Add(type, 4, crate);
  Add(ObjectType::Nail, 1, other);
  const auto& view = Get<DropContainerView>();
  // Opens a crate by the signal instead of walking to it. Both crates use the same view, so going
  // from one to the other and back shows that the slots follow the crate.
  const auto look = [&](const ecs::GameEntity& into) {
    Get<ecs::SignalContext>().CreateEntity().AddSignalOpenDropContainer(into.uid().Value);
    Wait(0.1f);
    return Shown(view, 3);
  };
  ASSERT_EQ(look(crate), "Plank:4 Coin:4 Rope:4");
  EXPECT_TRUE(IsSeen("VitalParametersView")) << "a beetle may bite him meanwhile";
  Tap(Key::Escape);
  EXPECT_EQ(look(other), "Nail:1 - -");
  Tap(Key::Escape);
  EXPECT_EQ(look(crate), "Plank:4 Coin:4 Rope:4");

  Drag(*view.GetItems()[0], BagSlot(5));
  EXPECT_EQ(Bag(6), "Apple:2 BottleOfWater:2 - - - Plank:4");
  const int coins = Player().coins().Value;
  // Coins take no slot in the bag. They are added to the player's coins wherever they are dropped.
  Drag(*view.GetItems()[1], BagSlot(7));
  EXPECT_EQ(Player().coins().Value, coins + 4);
  Click("[DropContainer] Button - TakeAll");
  // The rope goes to the first empty slot, 2, and not behind the planks in slot 5.
  EXPECT_EQ(Bag(6), "Apple:2 BottleOfWater:2 Rope:4 - - Plank:4");
  EXPECT_EQ(Shown(view, 3), "- - -");
  EXPECT_FALSE(IsSeen("[DropContainer] Button - TakeAll"));

  // Comes in while the crate is open, so the view and its button have to follow without being
  // opened again.
  Add(ObjectType::Rope, 1, crate);
  EXPECT_TRUE(IsSeen("[DropContainer] Button - TakeAll"));
  Drag(*view.GetItems()[0], BagSlot(2));  // joins the ropes there
  EXPECT_EQ(Bag(3), "Apple:2 BottleOfWater:2 Rope:5");
  EXPECT_FALSE(IsSeen("[DropContainer] Button - TakeAll"));
}

TEST_F(BagTest, AChestShowsHowFarItCanGrow) {
  auto& game = Get<ecs::GameContext>();
  // Made by hand from just the components that the window needs; it stands nowhere in the scene.
  ecs::GameEntity& chest = game.CreateEntity();
  chest.AddUid(Get<ecs::UidGenerator>().Next());
  chest.isContainer(true);
  chest.AddStation(ecs::StationType::Chest);
  chest.AddCapacity(3);
  chest.AddContainerSettings(ecs::ContainerSettings{.StartCapacity = 3, .MaxSlotsForAd = 2});
  Add(ObjectType::Wood, 5, chest);
  Get<ecs::SignalContext>().CreateEntity().AddSignalOpenStation(chest.uid().Value, ecs::StationType::Chest);
  Wait(0.1f);

  const auto& view = Get<ChestView>();
  // Writes one sign for each slot, '+' for one that offers to be bought.
  const auto plus = [&view] {
    std::string signs;
    for (const ContainerItemExpandableSlot* slot : view.Items.GetItems()) signs += slot->IsPlus() ? '+' : '.';
    return signs;
  };
  EXPECT_EQ(Shown(view, 5), "Wood:5 - - - -");
  EXPECT_EQ(view.GetChestSlots(), 3);
  // Three slots are usable and two more can be had, which makes five. Only the next one, the
  // fourth, carries the plus.
  EXPECT_EQ(plus(), "...+.");
  Drag(*view.GetItems()[0], *view.GetItems()[4]);  // that slot has not been paid for yet
  EXPECT_EQ(Shown(view, 5), "Wood:5 - - - -");

  // The chest grows while its window is open. The drag that was refused above must now succeed.
  chest.ReplaceCapacity(5);
  Wait(0.1f);
  EXPECT_EQ(plus(), ".....");
  Drag(*view.GetItems()[0], *view.GetItems()[4]);
  EXPECT_EQ(Shown(view, 5), "- - - - Wood:5");
  Click("[ChestView] Button - TakeAll");
  EXPECT_EQ(Bag(3), "Apple:2 BottleOfWater:2 Wood:5");
  EXPECT_FALSE(IsSeen("[ChestView] Button - TakeAll")) << "there is nothing left to take";
  Drag(BagSlot(2), *view.GetItems()[0]);
  EXPECT_TRUE(IsSeen("[ChestView] Button - TakeAll"));
  Tap(Key::C);
  EXPECT_TRUE(IsSeen("InteractView"));
}

}  // namespace
}  // namespace app
