/*
 * Plays whole drags through the slot systems: a stack is selected, dragged and dropped by action
 * entities, and frames are run so that the systems can answer. The drop carries a strategy that
 * decides whether stacks merge, change places or stay, with separate rules for containers,
 * equipment and fuel. The tests then read the containers as text, one entry per slot with a dash
 * for an empty one, and check the signals sent to screens and quests.
 */
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/AddItemFromContainerToFuelSlot.h"
#include "ecs/model/game/Brought.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "engine/base/NumberText.h"
#include "game/AddSystems.h"
#include "game/items/ActionExtensions.h"
#include "game/items/CraftSignals.h"
#include "game/items/DragSignals.h"
#include "game/items/containers/ContainersWorld.h"
#include "game/items/containers/Stacks.h"
#include "game/items/slots/DropSlotStrategies.h"

namespace game::items {
namespace {

using ecs::EEquipmentType;
using ecs::ObjectType;
using ecs::Uid;
using testing::ElementsAre;

struct DragAndDropTest : ContainersWorld {
  // The lambda is handed to the base before Crate, Body and the lists of this class exist, so it
  // must work through world and not touch them.
  DragAndDropTest()
      : ContainersWorld([this](ContainersWorld& world) {
          world.Signals.Declare<signals::SignalEquipItem>();
          world.Signals.Declare<signals::SignalDragSlot>();
          world.Signals.Declare<signals::SignalEndDragSlot>();
          world.Scene.Single<DropSlotStrategies>().As<IDropSlotStrategies>();
          AddSlotSystems(world.Systems);
        }) {
    // Sizes matter for the expected texts: the crate shows three entries and the body four.
    Crate = MakeContainer(3);
    Game.GetEntityWithUid(Crate)->isDropContainer(true);
    Body = MakeContainer(4);
    Game.GetEntityWithUid(Body)->isEquipment(true);
    _dragging.Add(Signals.On<signals::SignalDragSlot>([this](const signals::SignalDragSlot& dragged) {
      Dragged.push_back(std::string(engine::NameOf(dragged.Stack->objectType().Value)) + " at " +
                        engine::ToText(dragged.ScreenPosition.X));
    }));
    _dragging.Add(
        Signals.On<signals::SignalEndDragSlot>([this](const auto&) { Dragged.push_back("hidden"); }));
    _equipping = Signals.On<signals::SignalEquipItem>(
        [this](const auto& item) { Equipped.emplace_back(engine::NameOf(item.ItemType)); });
  }

  // As a finger does it: it takes the stack, moves it, and lets go over another slot.
  void Drag(Uid stack, Uid container, int slot, std::shared_ptr<IDropSlotStrategy> rules) {
    CreateSelectSlot(Action, stack);
    CreateDragSlot(Action, stack, {100, 0, 0});
    // The drag gets a frame of its own before the drop. The target slot is looked up after it, so
    // the drop names the stack that lies there now.
    RunFrame();
    const ecs::GameEntity* there = StackIn(container, slot);
    // An empty slot is reported as Uid::Empty.
    CreateDropContainerSlot(Action, container, there ? there->uid().Value : Uid::Empty, slot, rules);
    CreateEndDragContainerSlot(Action);
    RunFrame();
    RunFrame();
  }
  void Drag(Uid stack, Uid container, int slot) { Drag(stack, container, slot, Rules().ForContainer()); }
  void Wear(Uid stack, int slot, EEquipmentType kind) { Drag(stack, Body, slot, Rules().ForEquipment(kind)); }
  // The kind is what the equipment rules compare with the slot; stacks made by plain Put get none
  // here.
  Uid PutWearable(Uid container, int slot, ObjectType type, EEquipmentType kind, int count = 1) {
    const Uid stack = Put(container, slot, type, count);
    Game.GetEntityWithUid(stack)->AddEquippable(kind);
    return stack;
  }
  IDropSlotStrategies& Rules() { return Scene.Get<IDropSlotStrategies>(); }
  // What the screens and quests are told of it, such as "3 Wood from a crate into the bag".
  std::vector<std::string> TellDrop(Uid stack, Uid container, int slot) {
    std::vector<std::string> told;
    Drag(stack, container, slot);
    const auto news = Signal.GetGroup(ecs::SignalMatcher::SignalAddItemInContainer());
    for (ecs::SignalEntity& entity : news) {
      const auto& added = entity.signalAddItemInContainer().Value;
      const bool isFromCrate = added.Source == ecs::ItemToContainerSource::DropContainer;
      told.push_back(engine::ToText(added.AddedCount) + " " + std::string(engine::NameOf(added.ObjectType)) +
                     (isFromCrate ? " from a crate" : "") + (added.IsInventory ? " into the bag" : ""));
      // Removes the news once it is read, so the next call reports just its own drop.
      entity.Destroy();
    }
    return told;
  }

  Uid Crate;
  Uid Body;
  std::vector<std::string> Equipped;

  std::vector<std::string> Dragged;

 private:
  engine::Subscription _equipping;
  engine::streams::Subscriptions _dragging;
};

TEST_F(DragAndDropTest, TheStackHangsUnderTheFingerUntilItIsDropped) {
  const Uid wood = Put(Bag, 0, ObjectType::Wood, 7);
  Drag(wood, Bag, 2);
  EXPECT_EQ(Contents(Bag), "- - Wood:7 -");
  EXPECT_THAT(Dragged, ElementsAre("Wood at 100", "hidden"));
  // The selection travels with the stack to its new slot.
  EXPECT_TRUE(StackIn(Bag, 2)->isSelectedItem());
}

TEST_F(DragAndDropTest, StacksFillUpOrChangePlaces) {
  const Uid wood = Put(Bag, 0, ObjectType::Wood, 7);
  Put(Bag, 1, ObjectType::Wood, 15);
  Put(Bag, 2, ObjectType::Stone, 3);
  Drag(wood, Bag, 1);
  // 7 dropped on 15 would make 22, but a stack holds 20: 5 move over and 2 stay behind under the
  // old uid.
  EXPECT_EQ(Contents(Bag), "Wood:2 Wood:20 Stone:3 -");
  EXPECT_TRUE(StackIn(Bag, 1)->isSelectedItem());
  EXPECT_FALSE(StackIn(Bag, 0)->isSelectedItem());

  // Stone cannot take wood, so the two change places. The same drag again drops the wood on its
  // own slot and must change nothing.
  Drag(wood, Bag, 2);
  EXPECT_EQ(Contents(Bag), "Stone:3 Wood:20 Wood:2 -");
  Drag(wood, Bag, 2);
  EXPECT_EQ(Contents(Bag), "Stone:3 Wood:20 Wood:2 -");
}

TEST_F(DragAndDropTest, ACratesHeapBecomesAnOrdinaryStack) {
  // A heap in a crate has practically no limit. In the bag the stack must get the ordinary
  // capacity of 20, or it could grow without end there.
  constexpr int Heap = std::numeric_limits<int>::max();
  const Uid planks = Put(Crate, 0, ObjectType::Plank, 4, Heap);
  const Uid wood = Put(Crate, 1, ObjectType::Wood, 5, Heap);
  Put(Bag, 1, ObjectType::Stone, 3);

  CreateSelectSlot(Action, planks);
  CreateDragSlot(Action, planks, {});
  RunFrame();
  CreateDropContainerSlot(Action, Bag, Uid::Empty, 0, Rules().ForContainer());
  RunFrame();
  const signals::SignalAddItemInContainer news =
      Signal.GetGroup(ecs::SignalMatcher::SignalAddItemInContainer())
          .Single()
          ->signalAddItemInContainer()
          .Value;
  EXPECT_EQ(news.Source, ecs::ItemToContainerSource::DropContainer);
  EXPECT_EQ(news.AddedCount, 4);
  EXPECT_TRUE(news.IsInventory);
  // The slot holds stone, so this is an exchange, and the wood has to lose its heap capacity on
  // that path as well.
  Drag(wood, Bag, 1);
  EXPECT_EQ(Contents(Bag), "Plank:4 Wood:5 - -");
  EXPECT_EQ(Contents(Crate), "- Stone:3 -");
  EXPECT_EQ(StackIn(Bag, 0)->capacity().Value, 20);
  EXPECT_EQ(StackIn(Bag, 1)->capacity().Value, 20);
}

TEST_F(DragAndDropTest, AWornThingStaysWornInAHeapOfNewOnes) {
  const Uid worn = Put(Bag, 0, ObjectType::Revolver, 1, 1);
  Game.GetEntityWithUid(worn)->AddDurability(7);
  const Uid heap = Put(Crate, 0, ObjectType::Revolver, 1, std::numeric_limits<int>::max());
  Game.GetEntityWithUid(heap)->AddDurability(60);
  Drag(worn, Crate, 0);
  EXPECT_EQ(Contents(Crate), "Revolver:2 - -");
  // The heap's entity survives the merge and takes the durability 7 in place of its own 60, so a
  // worn weapon is not renewed by stacking it.
  EXPECT_EQ(Game.GetEntityWithUid(heap)->durability().Value, 7);
}

TEST_F(DragAndDropTest, AMoveIntoAnotherContainerIsTold) {
  const Uid bars = Put(Crate, 0, ObjectType::IronBar, 5);
  const Uid note = Put(Crate, 1, ObjectType::Note, 1);
  const Uid wood = Put(Bag, 0, ObjectType::Wood, 7);
  Put(Bag, 1, ObjectType::IronBar, 17);
  EXPECT_THAT(TellDrop(wood, Bag, 3), ElementsAre()) << "he only sorts his bag";
  // The bag has 17 bars and room for 3, so 3 are reported and not the 5 that were dragged.
  EXPECT_THAT(TellDrop(bars, Bag, 1), ElementsAre("3 IronBar from a crate into the bag"));
  EXPECT_THAT(TellDrop(bars, Bag, 1), ElementsAre()) << "it is full";
  // An exchange is told twice, once for each container that received something.
  EXPECT_THAT(TellDrop(wood, Crate, 1), ElementsAre("7 Wood", "1 Note from a crate into the bag"));
  // The note already lies in the bag after the exchange, so this is sorting too.
  EXPECT_THAT(TellDrop(note, Bag, 0), ElementsAre());
  EXPECT_EQ(Contents(Bag), "Note:1 IronBar:20 - -");
}

TEST_F(DragAndDropTest, WhatLeavesItsCrateIsNotDoubledAnyMore) {
  const Uid wood = Put(Crate, 0, ObjectType::Wood, 5);
  Game.GetEntityWithUid(wood)->AddBrought(5);
  Drag(wood, Crate, 2);
  // A move within the crate keeps the brought count.
  EXPECT_EQ(CountBrought(*StackIn(Crate, 2)), 5);
  Drag(wood, Bag, 0);
  // Back in the crate, the wood counts as not brought: the 5 was lost on the way through the bag.
  Drag(wood, Crate, 1);
  EXPECT_EQ(CountBrought(*StackIn(Crate, 1)), 0);
}

TEST_F(DragAndDropTest, CoinsGoToThePurseWhereverTheyAreDropped) {
  // Dropped on another slot of the same crate, the coins still leave it for the purse.
  Drag(Put(Crate, 0, ObjectType::Coin, 15), Crate, 2);
  EXPECT_EQ(Player->coins().Value, 15);
  EXPECT_EQ(Contents(Crate), "- - -");
}

TEST_F(DragAndDropTest, CoinsThatComeIntoTheBagGoOnIntoThePurse) {
  Put(Crate, 0, ObjectType::Coin, 15);
  // The wood takes the coins' slot, which sends the coins to the bag and from there to the purse.
  Drag(Put(Bag, 0, ObjectType::Wood, 7), Crate, 0);
  EXPECT_EQ(Player->coins().Value, 15);
  EXPECT_EQ(Contents(Crate), "Wood:7 - -");
  EXPECT_EQ(Contents(Bag), "- - - -");

  Put(Bag, 1, ObjectType::Coin, 4);  // out of a game in which they stayed there
  // No drag is needed: coins found in the bag are collected by a plain frame, 15 + 4 = 19.
  RunFrame();
  EXPECT_EQ(Player->coins().Value, 19);
  EXPECT_EQ(Contents(Bag), "- - - -");
}

TEST_F(DragAndDropTest, ADropMovesWhatWasDraggedLast) {
  const Uid wood = Put(Bag, 0, ObjectType::Wood, 7);
  // Carries the same temp mark as a dragged stack without being one, so the mark alone must not
  // decide what a drop moves.
  ecs::GameEntity& noise = Make();
  noise.isTemp(true);
  CreateSelectSlot(Action, wood);
  CreateDragSlot(Action, wood, {});
  CreateEndDragContainerSlot(Action);  // beside all slots
  RunFrame();
  // A drag that ends beside the slots leaves the wood marked, so two marked entities are about
  // when the next drag starts.
  EXPECT_TRUE(StackIn(Bag, 0)->isTemp());

  Drag(Put(Crate, 0, ObjectType::Stone, 3), Bag, 1);
  // The stone moved and the wood stayed, although the wood was still marked from before.
  EXPECT_EQ(Contents(Bag), "Wood:7 Stone:3 - -");
  EXPECT_TRUE(noise.isTemp()) << "it would never die down";
}

TEST_F(DragAndDropTest, ASlotThatWasFilledMeanwhileLosesNothing) {
  const Uid wood = Put(Bag, 0, ObjectType::Wood, 7);
  CreateSelectSlot(Action, wood);
  CreateDragSlot(Action, wood, {});
  RunFrame();
  // Filled after the drag began, while the drop below still claims an empty slot. The stone must
  // be found anyway and exchanged, or one stack would cover the other.
  Put(Bag, 1, ObjectType::Stone, 3);
  CreateDropContainerSlot(Action, Bag, Uid::Empty, 1, Rules().ForContainer());
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Stone:3 Wood:7 - -");

  const Uid gone = MakeContainer(1);
  // A container that is marked destroyed takes nothing; the stack stays where it was.
  Game.GetEntityWithUid(gone)->isDestroyed(true);
  Drag(wood, gone, 0);
  EXPECT_EQ(Contents(Bag), "Stone:3 Wood:7 - -");
}

TEST_F(DragAndDropTest, APieceOfClothingHasItsOwnSlotOnTheBody) {
  const Uid hats = PutWearable(Bag, 0, ObjectType::Hat, EEquipmentType::Helmet, 3);
  // A helmet is refused by the slot for boots, and the whole stack remains in the bag.
  Wear(hats, 3, EEquipmentType::Boots);
  EXPECT_EQ(Contents(Body), "- - - -");

  Wear(hats, 1, EEquipmentType::Helmet);
  // The body takes one hat from the stack of three; the other two keep their slot.
  EXPECT_EQ(Contents(Body), "- Hat:1 - -");
  EXPECT_EQ(Contents(Bag), "Hat:2 - - -");
  EXPECT_THAT(Equipped, ElementsAre("Hat"));

  // Wearing the same hat again would gain nothing, so no exchange happens and no signal is sent.
  Wear(PutWearable(Bag, 1, ObjectType::Hat, EEquipmentType::Helmet), 1, EEquipmentType::Helmet);
  EXPECT_EQ(Contents(Bag), "Hat:2 Hat:1 - -");
  Wear(PutWearable(Bag, 2, ObjectType::Goggles, EEquipmentType::Helmet), 1, EEquipmentType::Helmet);
  EXPECT_EQ(Contents(Body), "- Goggles:1 - -");
  // The hat that was worn goes to slot 2, which the goggles have just left.
  EXPECT_EQ(Contents(Bag), "Hat:2 Hat:1 Hat:1 -");
  EXPECT_THAT(Equipped, ElementsAre("Hat", "Goggles"));
}

TEST_F(DragAndDropTest, AFreshWeaponIsExchangedForAWornOutOne) {
  // Guns get a capacity of 1, so they can be exchanged but not stacked.
  const auto put = [this](Uid container, int slot, float durability) {
    const Uid gun = PutWearable(container, slot, ObjectType::Revolver, EEquipmentType::Weapon);
    Game.GetEntityWithUid(gun)->ReplaceCapacity(1);
    Game.GetEntityWithUid(gun)->AddDurability(durability);
    return gun;
  };
  const Uid old = put(Body, 2, 3);
  const Uid fresh = put(Bag, 0, 60);
  const Uid spare = put(Bag, 1, 60);
  Wear(fresh, 2, EEquipmentType::Weapon);
  // Compared by uid, since both guns would read as Revolver:1 in the contents.
  EXPECT_EQ(StackIn(Body, 2)->uid().Value, fresh);
  EXPECT_EQ(StackIn(Bag, 0)->uid().Value, old);
  Wear(spare, 2, EEquipmentType::Weapon);
  EXPECT_EQ(StackIn(Body, 2)->uid().Value, fresh) << "they are the same";
  EXPECT_THAT(Equipped, ElementsAre("Revolver"));

  Game.GetEntityWithUid(fresh)->isEquipped(true);
  Drag(fresh, Bag, 1);
  // Equal guns are not exchanged when dropped on the body, but are when dragged off it.
  EXPECT_EQ(StackIn(Body, 2)->uid().Value, spare) << "it is dragged from the body onto the other one";
}

TEST_F(DragAndDropTest, WornThingsChangePlacesOnlyWithTheirLike) {
  const Uid hat = PutWearable(Body, 1, ObjectType::Hat, EEquipmentType::Helmet);
  Game.GetEntityWithUid(hat)->isEquipped(true);
  PutWearable(Bag, 0, ObjectType::SandBoots, EEquipmentType::Boots);
  PutWearable(Bag, 1, ObjectType::Goggles, EEquipmentType::Helmet);
  // The boots would land in the helmet's slot, so the exchange is refused. The goggles are a
  // helmet too and may take it.
  Drag(hat, Bag, 0);
  EXPECT_EQ(Contents(Body), "- Hat:1 - -");
  Drag(hat, Bag, 1);
  EXPECT_EQ(Contents(Body), "- Goggles:1 - -");
  EXPECT_EQ(Contents(Bag), "SandBoots:1 Hat:1 - -");

  const Uid axe = Put(Bag, 2, ObjectType::Axe, 1);
  // Being equipped does not tie the axe to its kind: it lies in the bag itself, so it may change
  // places with the boots.
  Game.GetEntityWithUid(axe)->isEquipped(true);  // it is in his hands
  Drag(axe, Bag, 0);
  EXPECT_EQ(Contents(Bag), "Axe:1 Hat:1 SandBoots:1 -");
}

TEST_F(DragAndDropTest, OnlyWhatBurnsGoesIntoTheBurner) {
  const Uid slot = MakeContainer(1);
  const Uid stone = Put(Bag, 0, ObjectType::Stone, 3);
  const Uid coal = Put(Bag, 1, ObjectType::Coal, 3);
  Game.GetEntityWithUid(coal)->AddFuel(9);
  const auto rules = Rules().ForFuel();
  // Taken once and read twice: the group is empty after the stone and holds the request after the
  // coal.
  const auto asked = Action.GetGroup(ecs::ActionMatcher::AddItemFromContainerToFuelSlot());
  rules->MoveItemToSlot(*Game.GetEntityWithUid(stone), Bag, slot, 0);
  EXPECT_TRUE(asked.IsEmpty());
  // The strategy is called directly and no frame is run. It moves nothing by itself but leaves an
  // action that names the fuel slot.
  rules->MoveItemToSlot(*Game.GetEntityWithUid(coal), Bag, slot, 0);
  EXPECT_EQ(asked.Single()->addItemFromContainerToFuelSlot().FuelSlotUid, slot);
}

}  // namespace
}  // namespace game::items
