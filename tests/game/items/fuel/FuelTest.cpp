/*
 * Checks a burner whose fuel lies in slots: feeding it from the bag, unlocking slots, gifts of
 * fuel, and burning. Tests send requests as Action entities, run frames and compare the slots and
 * the bag as short texts. A slot's own fuel is the source of its count, which is the fuel divided
 * by the worth of one piece and rounded up, while the burner keeps a total of its own. Questions
 * to the player arrive as signal entities, which Offer reads, answers and removes.
 */
#include "core/signals/MessageSignals.h"
#include "ecs/model/action/AddFuelItemsFromContainerToConsumer.h"
#include "ecs/model/action/AddItemFromContainerToFuelSlot.h"
#include "ecs/model/action/GenerateItemsInFuelSlot.h"
#include "ecs/model/action/UnlockFuelSlot.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/SecondsFromOneFuel.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/signal/SignalExecuteActionForAd.h"
#include "ecs/model/signal/SignalExecuteActionForCoins.h"
#include "game/AddSystems.h"
#include "game/items/CraftSignals.h"
#include "game/items/changes/ChangeVitalSystems.h"
#include "game/items/containers/ContainersWorld.h"

namespace game::items {
namespace {

using ecs::ObjectType;
using ecs::Uid;

// A burner for 50 fuel, and a bag to feed it from. A plank is worth 1, wood 2, coal 3 and gasoline 10.
struct FuelTest : ContainersWorld {
  FuelTest()
      : ContainersWorld([](ContainersWorld& world) {
          world.Signals.Declare<signals::SignalUnlockFuelSlot>();
          world.Systems.Add<ChangeFuelSystem>();
          AddFuelSystems(world.Systems);
        }) {
    Burner = &Make();
    Burner->AddStation(ecs::StationType::FuelBurner);
    Burner->AddMaxFuel(50);
    Burner->AddFuel(0);
    // With one second for each unit of fuel, the seconds passed to Run equal the fuel burnt while
    // the burner is lit.
    Burner->AddSecondsFromOneFuel(1);
    _hearing.Add(Signals.On<signals::SignalAlert>([this](const auto& alert) { Alert = alert.Message; }));
  }

  // Indices start at 1. A filled slot gets type and fuel but no count; the frame at the end lets
  // the systems work that out, so 3 fuel of coal shows as Coal:1. The burner's total is raised by
  // hand and capped at its maximum, so that slots and burner agree from the start.
  ecs::GameEntity& AddSlot(ObjectType type = ObjectType::None, float fuel = 0) {
    ecs::GameEntity& slot = Make();
    slot.AddIndex(++_slots);
    slot.AddInContainer(Burner->uid().Value);
    slot.isFuelSlot(true);
    slot.isAvailable(true);
    if (fuel > 0) {
      slot.AddObjectType(type);
      slot.AddFuel(fuel);
      Burner->ReplaceFuel(std::min(Burner->fuel().Value + fuel, Burner->maxFuel().Value));
    }
    RunFrame();
    return slot;
  }
  // The slot is first made like any other and then closed. A price of 0 is allowed and still means
  // that the player is asked.
  ecs::GameEntity& AddLockedSlot(int coins) {
    ecs::GameEntity& slot = AddSlot();
    slot.isAvailable(false);
    slot.AddCoins(coins);
    return slot;
  }

  // Queues the request without running a frame, so a test can send several to be handled in the
  // same one.
  void Drop(Uid stack, const ecs::GameEntity& slot) {
    Action.CreateEntity().AddAddItemFromContainerToFuelSlot(stack, slot.uid().Value);
  }
  void PressAdd() {
    Action.CreateEntity().AddAddFuelItemsFromContainerToConsumer(Bag, Burner->uid().Value);
    RunFrame();
    RunFrame();
  }
  // What the player is asked, with its price, and what happens when he pays.
  std::string Offer(bool isAccepted = true) {
    // Answers the first offer found and leaves others for the next call.
    for (ecs::SignalEntity& entity : Signal.GetEntities()) {
      const signals::SignalExecuteAction* offer = nullptr;
      if (entity.hasSignalExecuteActionForAd()) offer = &entity.signalExecuteActionForAd().Value;
      if (entity.hasSignalExecuteActionForCoins()) offer = &entity.signalExecuteActionForCoins().Value;
      if (!offer) continue;
      // The text is built and the action run before the entity is destroyed, because `offer`
      // points into it.
      const std::string text = offer->Message + " " + std::to_string(offer->Coins);
      // Accepting is done as if by an ad, whatever the price, so no coins are needed in the tests.
      if (isAccepted) offer->ExecuteAction(ecs::CompleteActionSourceType::Ads);
      entity.Destroy();
      // Accepting can set off a chain, such as unlocking a slot and then filling it, so several
      // frames pass before the result is compared.
      for (int i = 0; i < 4; ++i) RunFrame();
      return text;
    }
    return "nothing";
  }
  // An empty slot reads "-" or "locked", a filled one "Coal:2", with a star while it burns.
  std::string Slots() {
    std::string text;
    for (const ecs::GameEntity& slot : Game.GetEntitiesWithInContainer(Burner->uid().Value)) {
      text += text.empty() ? "" : " ";
      if (slot.hasObjectType())
        text += std::string(engine::NameOf(slot.objectType().Value)) + ":" +
                std::to_string(slot.count().Value) + (slot.isInProcessing() ? "*" : "");
      else
        text += slot.isAvailable() ? "-" : "locked";
    }
    return text;
  }
  float Fuel() const { return Burner->fuel().Value; }

  ecs::GameEntity* Burner = nullptr;
  std::string Alert;

 private:
  int _slots = 0;
  engine::streams::Subscriptions _hearing;
};

TEST_F(FuelTest, ASlotTakesWhatFitsIntoTheBurner) {
  ecs::GameEntity& coal = AddSlot(ObjectType::Coal, 3);
  ecs::GameEntity& empty = AddSlot();
  ecs::GameEntity& locked = AddLockedSlot(50);
  const Uid gasoline = Put(Bag, 0, ObjectType::Gasoline, 7);
  const Uid stones = Put(Bag, 1, ObjectType::Stone, 5);

  // Each of these drops is refused for another reason: the slot holds another fuel, stone does not
  // burn, and the last slot is locked.
  Drop(gasoline, coal);
  Drop(stones, empty);
  RunFrame();
  Drop(gasoline, locked);
  RunFrame();
  EXPECT_EQ(Slots(), "Coal:1 - locked");
  EXPECT_EQ(Contents(Bag), "Gasoline:7 Stone:5 - -");

  // The burner holds 3 of 50, so there is room for 47. At 10 each, 4 whole pieces fit, which
  // leaves 3 in the bag and brings the total to 43.
  Drop(gasoline, empty);
  RunFrame();
  EXPECT_EQ(Slots(), "Coal:1 Gasoline:4 locked");
  EXPECT_EQ(Contents(Bag), "Gasoline:3 Stone:5 - -");
  EXPECT_EQ(Fuel(), 43);

  Drop(gasoline, empty);  // there is room for less than one
  RunFrame();
  EXPECT_EQ(Slots(), "Coal:1 Gasoline:4 locked");
  EXPECT_EQ(Contents(Bag), "Gasoline:3 Stone:5 - -");
  EXPECT_EQ(Fuel(), 43);
}

TEST_F(FuelTest, AStackGoesIntoOneSlotOnly) {
  ecs::GameEntity& one = AddSlot();
  ecs::GameEntity& other = AddSlot();
  const Uid planks = Put(Bag, 0, ObjectType::Plank, 8);
  Drop(planks, one);
  // Both requests name the same stack in the same frame. The first one uses it up, and the second
  // must find nothing; counting the planks twice would give 16 fuel.
  Drop(planks, other);
  RunFrame();
  EXPECT_EQ(Slots(), "Plank:8 -");
  EXPECT_EQ(Contents(Bag), "- - - -");
  EXPECT_EQ(Fuel(), 8);
}

TEST_F(FuelTest, OnePressFillsTheBurner) {
  AddSlot(ObjectType::Plank, 2);
  AddSlot();
  AddSlot();
  AddLockedSlot(50);
  Put(Bag, 0, ObjectType::Plank, 8);
  Put(Bag, 1, ObjectType::Stone, 20);
  Put(Bag, 2, ObjectType::Gasoline, 1);
  Put(Bag, 3, ObjectType::Coal, 5);
  PressAdd();
  // The planks join those already in a slot, and the other fuels take the two free ones. The total
  // is 10 planks, 5 * 3 for the coal and 10 for the gasoline, which makes 35.
  EXPECT_EQ(Slots(), "Plank:10 Coal:5 Gasoline:1 locked");
  EXPECT_EQ(Contents(Bag), "- Stone:20 - -");
  EXPECT_EQ(Fuel(), 35);
}

TEST_F(FuelTest, WithoutFuelInTheBagThereIsAnAlert) {
  ecs::GameEntity& slot = AddSlot();
  AddLockedSlot(0);
  Put(Bag, 0, ObjectType::Stone, 20);
  PressAdd();
  // Clears the alert while reading it, so that the check after the second press cannot pass on the
  // old text.
  EXPECT_EQ(std::exchange(Alert, ""), "No fuel items in the inventory");
  EXPECT_EQ(Offer(), "nothing");

  Drop(Put(Bag, 1, ObjectType::Wood, 2), slot);
  RunFrame();
  PressAdd();
  EXPECT_EQ(Alert, "No fuel items in the inventory") << "another slot would stay empty";
  EXPECT_EQ(Offer(), "nothing");
}

TEST_F(FuelTest, WithoutAFreeSlotTheNextOneIsOffered) {
  AddSlot(ObjectType::Gasoline, 10);
  AddLockedSlot(0);
  AddLockedSlot(50);
  Put(Bag, 0, ObjectType::Wood, 4);
  PressAdd();
  // The number at the end is the price: of the two locked slots, the one for 0 comes first.
  // Refusing changes nothing, and the next press asks again.
  EXPECT_EQ(Offer(false), "Do you want to unlock the fuel slot and add items in it? 0");
  EXPECT_EQ(Slots(), "Gasoline:1 locked locked");

  PressAdd();
  Offer();
  EXPECT_EQ(Slots(), "Gasoline:1 Wood:4 locked");
  EXPECT_EQ(Contents(Bag), "- - - -");
}

// Who lands with a log left, and has felled a tree, need not pay to fly on.
TEST_F(FuelTest, WhatASlotHoldsIsAddedBeforeTheNextOneIsOffered) {
  AddSlot(ObjectType::Wood, 2);
  AddLockedSlot(0);
  Put(Bag, 0, ObjectType::Wood, 7);
  Put(Bag, 1, ObjectType::Gasoline, 2);
  // The wood joins its slot, 1 + 7 = 8 pieces. As this press has achieved something, the gasoline
  // waits and the slot for it is offered at the next one.
  PressAdd();
  EXPECT_EQ(Offer(), "nothing");
  EXPECT_EQ(Slots(), "Wood:8 locked");

  PressAdd();
  Offer();
  EXPECT_EQ(Slots(), "Wood:8 Gasoline:2");
}

// Another slot is of use only for what the burner has room for.
TEST_F(FuelTest, AFullBurnerSaysSoAndOffersNoSlot) {
  // 45 fuel is four and a half pieces and shows as 5. The room left is 5, too little for gasoline
  // at 10.
  AddSlot(ObjectType::Gasoline, 45);
  AddLockedSlot(0);
  Put(Bag, 0, ObjectType::Gasoline, 2);
  PressAdd();
  EXPECT_EQ(Alert, "No more fuel fits into the burner");
  EXPECT_EQ(Offer(), "nothing");
  EXPECT_EQ(Contents(Bag), "Gasoline:2 - - -");

  // Two pieces of wood are worth 4 and do fit, so now the slot is worth offering. The gasoline
  // stays in the bag.
  Put(Bag, 1, ObjectType::Wood, 2);
  PressAdd();
  Offer();
  EXPECT_EQ(Slots(), "Gasoline:5 Wood:2");
  EXPECT_EQ(Contents(Bag), "Gasoline:2 - - -");
}

TEST_F(FuelTest, SlotsThatAllHoldAnotherFuelAreToldOf) {
  AddSlot(ObjectType::Gasoline, 10);
  AddSlot(ObjectType::Coal, 3);
  // The burner has 13 of 50, so room is not the obstacle; the wood has no slot to go to, and there
  // is no locked one to offer.
  Put(Bag, 0, ObjectType::Wood, 4);
  PressAdd();
  EXPECT_EQ(Alert, "Each slot holds another fuel");
  EXPECT_EQ(Offer(), "nothing");
  EXPECT_EQ(Contents(Bag), "Wood:4 - - -");
}

TEST_F(FuelTest, ASlotIsUnlockedForItsPrice) {
  const Uid slot = AddLockedSlot(50).uid().Value;
  signals::SignalUnlockFuelSlot told;
  const auto hearing = Signals.On<signals::SignalUnlockFuelSlot>([&](const auto& news) { told = news; });
  const auto ask = [&] {
    Action.CreateEntity().AddUnlockFuelSlot(slot, "", nullptr);
    RunFrame();
    return Offer();
  };
  EXPECT_EQ(ask(), "Do you want to unlock the fuel slot? 50");
  EXPECT_EQ(Slots(), "-");
  // The first slot of the fixture has index 1.
  EXPECT_EQ(told.FuelSlotIndex, 1);
  EXPECT_EQ(told.CoinPrice, 50);
  EXPECT_EQ(ask(), "nothing") << "it is open already";
}

TEST_F(FuelTest, AGiftOfFuelMayExceedTheMaximum) {
  AddSlot(ObjectType::Gasoline, 40);
  PressAdd();
  EXPECT_EQ(Offer(), "Do you want to add fuel? 0");
  // The slot now holds 65 fuel, shown as 7 pieces, while the burner's own total stops at its
  // maximum of 50.
  EXPECT_EQ(Slots(), "Gasoline:7");
  EXPECT_EQ(Fuel(), 50);

  Burner->isInProcessing(true);
  // The extra half second makes sure that the sixtieth unit is burnt. Of the 65 in the slot 5
  // remain, and the burner's total must follow the slot and not its capped 50.
  Run(60.5f);
  EXPECT_EQ(Slots(), "Gasoline:1*");
  EXPECT_NEAR(Fuel(), 5, 0.01f);
  Run(5);
  EXPECT_EQ(Slots(), "-");
  EXPECT_EQ(Fuel(), 0);
}

TEST_F(FuelTest, AGiftWhoseSlotHasBurntOutGoesToAnother) {
  // Asks for 5 fuel to be put into the given slot; a gift is measured in fuel and not in pieces.
  const auto give = [this](const ecs::GameEntity& slot) {
    Action.CreateEntity().AddGenerateItemsInFuelSlot(slot.uid().Value, 5);
    RunFrame();
  };
  const ecs::GameEntity& burntOut = AddSlot();
  ecs::GameEntity& other = AddSlot(ObjectType::Plank, 2);
  // The empty slot has no type, so the gift cannot become pieces there. It goes to the planks, 2 +
  // 5 = 7.
  give(burntOut);
  EXPECT_EQ(Slots(), "- Plank:7");

  // With this slot burnt out as well, no type is left for the gift to take. It must be kept and
  // not lost.
  other.ReplaceFuel(0);
  RunFrame();
  give(burntOut);
  EXPECT_EQ(Slots(), "- -");
  Drop(Put(Bag, 0, ObjectType::Coal, 1), burntOut);
  for (int frame = 0; frame < 3; ++frame) RunFrame();
  // 8 fuel divided by 3 for each piece of coal is 2.67, rounded up to 3.
  EXPECT_EQ(Slots(), "Coal:3 -") << "it has waited for the first piece: 3 and 5 fuel";
}

TEST_F(FuelTest, OneSlotBurnsAfterTheOtherWhileTheBurnerIsLit) {
  AddSlot(ObjectType::Plank, 2);
  AddSlot(ObjectType::Coal, 3);
  // Time alone burns nothing while the burner is not lit.
  Run(3);
  EXPECT_EQ(Slots(), "Plank:2 Coal:1");
  Burner->isInProcessing(true);
  Run(1);
  EXPECT_EQ(Slots(), "Plank:1* Coal:1");
  Burner->isInProcessing(false);
  Run(5);
  // Going out clears the star and keeps the remaining plank; lighting the burner again goes on
  // with the same slot.
  EXPECT_EQ(Slots(), "Plank:1 Coal:1");
  Burner->isInProcessing(true);
  Run(1);
  // The star moves on as soon as the planks are used up, and of the 5 fuel at the start 3 are
  // left, all of it coal.
  EXPECT_EQ(Slots(), "- Coal:1*");
  EXPECT_EQ(Fuel(), 3);
}

TEST_F(FuelTest, AfterLoadingOnlyOneSlotBurns) {
  AddSlot(ObjectType::Plank, 9);
  // The second slot was burning when the game was saved. It keeps its turn although the planks
  // come first: 9 - 4 = 5 fuel is 2 pieces of coal, and the planks stay whole.
  AddSlot(ObjectType::Coal, 9).isInProcessing(true);
  Burner->isInProcessing(true);
  Run(4);
  EXPECT_EQ(Slots(), "Plank:9 Coal:2*");
}

// A twelfth has no exact number: after these 48 s the burner would count a little fuel for ever.
TEST_F(FuelTest, TheBurnerIsEmptyWhenItsSlotsAre) {
  Burner->ReplaceSecondsFromOneFuel(12);
  AddSlot(ObjectType::Plank, 2);
  AddSlot(ObjectType::Wood, 2);
  Burner->isInProcessing(true);
  // The slots hold 2 + 2 = 4 fuel, enough for 48 s. After 47 s a twelfth is left, and after 49 s
  // both slots and burner must be at exactly zero.
  Run(47);
  EXPECT_GT(Fuel(), 0);
  Run(2);
  EXPECT_EQ(Slots(), "- -");
  EXPECT_EQ(Fuel(), 0);
}

TEST_F(FuelTest, AStacksFuelFollowsItsCount) {
  ecs::GameEntity& wood = *Game.GetEntityWithUid(Put(Bag, 0, ObjectType::Wood, 4));
  ecs::GameEntity& stone = *Game.GetEntityWithUid(Put(Bag, 1, ObjectType::Stone, 4));
  for (ecs::GameEntity* stack : {&wood, &stone}) {
    stack->isItem(true);
    stack->AddFuel(0);  // as after the start of a game
  }
  // The system works the fuel out anew from count and type: 4 pieces of wood give 8. Stone is no
  // fuel, so its component is removed and not left at 0.
  RunFrame();
  EXPECT_EQ(wood.fuel().Value, 8);
  EXPECT_FALSE(stone.hasFuel());
  wood.ReplaceCount(1);
  RunFrame();
  EXPECT_EQ(wood.fuel().Value, 2);
}

}  // namespace
}  // namespace game::items
