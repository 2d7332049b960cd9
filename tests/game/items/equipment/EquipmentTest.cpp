/*
 * Checks how things get into the player's equipment and hands, and how they leave them by being
 * moved, worn out or destroyed. Tests lay items into the bag, a chest or the worn container, equip
 * them through an EquipItem request or a drop strategy, and let frames pass so that the systems
 * react. Being equipped and being held are separate states: the Equipped flag sits on the item,
 * while the player's ItemInHands names what he holds. The last tests follow a broken weapon to its
 * replacement, from the bag, then from the player's own chest, then as an offer.
 */
#include "core/signals/MessageSignals.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Station.h"
#include "game/AddSystems.h"
#include "game/items/ActionExtensions.h"
#include "game/items/CraftSignals.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/items/changes/ChangeVitalSystems.h"
#include "game/items/containers/ContainersWorld.h"
#include "game/items/slots/DropSlotStrategies.h"

namespace game::items {
namespace {

using ecs::EEquipmentType;
using ecs::GameEntity;
using ecs::ObjectType;
using ecs::Uid;
using testing::ElementsAre;

// The player, his bag, a chest, and what he wears. Things are as the game's settings describe them.
struct EquipmentTest : ContainersWorld {
  // The callback is handed to the base before this fixture's own members exist, so it works
  // through `world` alone and captures nothing. The signals are declared there because the
  // constructor body subscribes to them.
  EquipmentTest()
      : ContainersWorld([](ContainersWorld& world) {
          world.Signals.Declare<signals::SignalEquipItem>();
          world.Signals.Declare<signals::SignalDisplayHint>();
          world.Scene.Single<DropSlotStrategies>().As<IDropSlotStrategies>();
          world.Systems.Add<ChangeDurabilitySystem>();
          AddEquipmentSystems(world.Systems);
        }) {
    Chest = MakeContainer(4);
    Body = MakeContainer(4);
    // This flag is what makes an ordinary container of four slots the one whose contents are worn.
    Game.GetEntityWithUid(Body)->isEquipment(true);
    _news.Add(Signals.On<signals::SignalEquipItem>(
        [this](const auto& item) { Told.emplace_back(engine::NameOf(item.ItemType)); }));
    _news.Add(Signals.On<signals::SignalDisplayHint>([this](const auto& hint) { Hint = hint; }));
  }

  // Returns the entity that the service reports as created or updated, so adding to an existing
  // stack would return that stack. The result is dereferenced unchecked: the chosen slot must be
  // able to take the item.
  GameEntity& Give(Uid container, int slot, ObjectType type, int count = 1) {
    const AddItemResponse given = Service().AddItem(type, count, count, container, slot);
    return *Game.GetEntityWithUid(given.CreateOrUpdateItemUid);
  }
  // Returns the same item so that calls can be nested, as in Take(Give(...)).
  GameEntity& Take(GameEntity& item) {
    Action.CreateEntity().AddEquipItem(item.uid().Value);
    Run(0.1f);
    return item;
  }
  // The loss is far larger than a piece's durability, so one call breaks exactly one piece. The
  // time that follows also lets a replacement be found and taken up.
  void WearOut(const GameEntity& item) {
    CreateChangeDurability(Action, item.uid().Value, -1000);
    Run(0.3f);
  }
  // Tests compare the returned pointer, which tells apart two things of the same type. Null means
  // empty hands.
  const GameEntity* Held() {
    return Player->hasItemInHands() ? Game.GetEntityWithUid(Player->itemInHands().ItemUid) : nullptr;
  }

  Uid Chest;
  Uid Body;
  std::vector<std::string> Told;
  signals::SignalDisplayHint Hint;

 private:
  // Last of the members, so the handlers are disconnected before Told and Hint are destroyed.
  engine::streams::Subscriptions _news;
};

TEST_F(EquipmentTest, AWeaponDroppedIntoItsSlotComesIntoTheHands) {
  GameEntity& revolver = Give(Bag, 2, ObjectType::Revolver);
  Scene.Get<IDropSlotStrategies>()
      .ForEquipment(EEquipmentType::Weapon)
      ->MoveItemToSlot(revolver, Body, Uid::Empty, 0);
  RunFrame();
  RunFrame();
  EXPECT_EQ(Held(), &revolver);
  EXPECT_EQ(Player->itemInHands().ObjectType, ObjectType::Revolver);
  EXPECT_TRUE(revolver.isEquipped());
  EXPECT_EQ(revolver.owner().Uid, Player->uid().Value);
  // One drop is announced twice, and the list pins that number down.
  EXPECT_THAT(Told, ElementsAre("Revolver", "Revolver"));
}

// A crate may hold several in one slot, and such a stack can be dragged into the bag.
TEST_F(EquipmentTest, OfAHeapOneIsPutOnAndTheOthersStay) {
  GameEntity& revolvers = Give(Bag, 2, ObjectType::Revolver, 3);
  revolvers.ReplaceCapacity(1);
  // A worn first piece makes it visible which piece was put on: the 7 must go with it, while the
  // two left in the bag show full durability.
  revolvers.ReplaceDurability(7);
  Scene.Get<IDropSlotStrategies>()
      .ForEquipment(EEquipmentType::Weapon)
      ->MoveItemToSlot(revolvers, Body, Uid::Empty, 0);
  // The first pass looks before a frame has run, so the split must be done by the move itself. The
  // later passes make sure that the systems do not pull another piece over.
  for (int frame = 0; frame < 3; ++frame) {
    EXPECT_EQ(Contents(Body), "Revolver:1 - - -");
    EXPECT_EQ(Contents(Bag), "- - Revolver:2 -");
    RunFrame();
  }
  // What is held is a new entity split off the stack; `revolvers` remains the stack in the bag.
  EXPECT_EQ(Held(), StackIn(Body, 0));
  EXPECT_EQ(Held()->durability().Value, 7);
  EXPECT_EQ(revolvers.durability().Value, revolvers.maxDurability().Value);
}

TEST_F(EquipmentTest, OnlyWhatIsInTheEquipmentIsWorn) {
  const auto rules = Scene.Get<IDropSlotStrategies>().ForEquipment(EEquipmentType::Weapon);
  GameEntity& revolver = Take(Give(Body, 0, ObjectType::Revolver));
  GameEntity& rifle = Give(Chest, 1, ObjectType::Rifle);
  // The target slot is taken by the revolver, whose Uid is passed along, so the two change places:
  // the revolver lands in slot 1 of the chest, where the rifle was.
  rules->MoveItemToSlot(rifle, Body, revolver.uid().Value, 0);
  Run(0.1f);
  EXPECT_EQ(Contents(Chest), "- Revolver:1 - -");
  EXPECT_FALSE(revolver.isEquipped());
  EXPECT_TRUE(rifle.isEquipped());
  EXPECT_EQ(Held(), &rifle);

  // The container is changed directly, without a strategy. The systems have to notice by
  // themselves that the rifle has left the equipment.
  rifle.ReplaceInContainer(Bag);
  Run(0.1f);
  EXPECT_FALSE(rifle.isEquipped());
  EXPECT_EQ(Held(), nullptr);
}

TEST_F(EquipmentTest, TheHandsHoldWeaponsAndToolsOneAtATime) {
  GameEntity& axe = Give(Bag, 0, ObjectType::Axe);
  RunFrame();
  // A tool is used straight from the bag; it needs no place among the worn things.
  Take(axe);
  EXPECT_EQ(Held(), &axe);
  Take(Give(Body, 1, ObjectType::Hat));
  EXPECT_EQ(Held(), &axe);
  GameEntity& spear = Take(Give(Body, 0, ObjectType::WoodenSpear));
  EXPECT_EQ(Held(), &spear);
  // The spear has pushed the axe out of the hands but has not unequipped it, so the flag alone
  // does not tell what is held.
  EXPECT_TRUE(axe.isEquipped());

  // Clearing the flag is enough to empty the hands and to take the owner off the item.
  spear.isEquipped(false);
  RunFrame();
  EXPECT_EQ(Held(), nullptr);
  EXPECT_FALSE(spear.hasOwner());
  Take(axe);
  axe.isDestroyed(true);
  RunFrame();
  EXPECT_EQ(Held(), nullptr);
}

TEST_F(EquipmentTest, AToolLeavesTheHandsWithTheBag) {
  for (const bool isMovedBefore : {false, true}) {
    GameEntity& axe = Take(Give(Bag, 0, ObjectType::Axe));
    // Putting the axe into the bag it is already in clears its Equipped flag but leaves it in the
    // hands. The second pass thus checks that a tool without the flag still leaves the hands when
    // it goes to the chest.
    if (isMovedBefore) axe.ReplaceInContainer(Bag);
    Run(0.1f);
    EXPECT_EQ(Held(), &axe);
    axe.ReplaceInContainer(Chest);
    Run(0.1f);
    EXPECT_EQ(Held(), nullptr) << isMovedBefore;
    EXPECT_FALSE(axe.isEquipped());
    // Coming back does not undo the loss; the player has to take the axe again.
    axe.ReplaceInContainer(Bag);
    Run(0.1f);
    EXPECT_EQ(Held(), nullptr);
    // A count of zero gets rid of the axe, so that slot 0 is free for the second pass.
    axe.ReplaceCount(0);
    Run(0.1f);
  }
}

TEST_F(EquipmentTest, AStackWearsOutPieceByPieceAndNoOtherDoes) {
  GameEntity& other = Give(Bag, 0, ObjectType::Pickaxe);
  GameEntity& held = Take(Give(Bag, 1, ObjectType::Pickaxe, 2));
  const float whole = held.durability().Value;
  held.ReplaceInContainer(Bag);  // the player moves it to another slot
  Run(0.1f);
  EXPECT_FALSE(held.isEquipped()) << "it could never change places with another thing";
  EXPECT_EQ(Held(), &held);
  // The damage beyond one piece is not carried over: the stack goes from 2 to 1, and the next
  // piece starts with full durability.
  WearOut(held);
  EXPECT_EQ(Contents(Bag), "Pickaxe:1 Pickaxe:1 - -");
  EXPECT_EQ(held.durability().Value, whole);
  EXPECT_EQ(Held(), &held);
  WearOut(held);
  EXPECT_EQ(Contents(Bag), "Pickaxe:1 - - -");
  EXPECT_EQ(other.durability().Value, whole);
  // A pickaxe is still in slot 0, but a broken tool is not replaced from the bag as a weapon is.
  EXPECT_EQ(Held(), nullptr);
}

TEST_F(EquipmentTest, TheBestSpareInTheBagTakesThePlaceOfABrokenWeapon) {
  GameEntity& broken = Take(Give(Body, 0, ObjectType::Revolver));
  // Three distractions surround the right choice: a revolver in a chest that is not the player's,
  // a more worn one with 7 against 20, and a weapon of another type.
  Give(Chest, 3, ObjectType::Revolver);
  Give(Bag, 0, ObjectType::Revolver).ReplaceDurability(7);
  GameEntity& best = Give(Bag, 1, ObjectType::Revolver);
  best.ReplaceDurability(20);
  Give(Bag, 2, ObjectType::Rifle);
  WearOut(broken);
  EXPECT_EQ(Contents(Body), "Revolver:1 - - -");
  EXPECT_EQ(Contents(Bag), "Revolver:1 - Rifle:1 -");
  // The spare itself moves into the slot, which is why the same entity is held and slot 1 of the
  // bag is empty.
  EXPECT_EQ(Held(), &best);
  EXPECT_TRUE(Hint.Message.empty());
}

TEST_F(EquipmentTest, WithoutASpareInTheBagOneComesFromTheChest) {
  GameEntity& chest = *Game.GetEntityWithUid(Chest);
  // The station type and the owner make this the player's chest; without them its contents are not
  // used, as the next test shows.
  chest.AddStation(ecs::StationType::Chest);
  chest.AddOwner(Player->uid().Value);
  Give(Chest, 0, ObjectType::Revolver).ReplaceDurability(7);
  GameEntity& best = Give(Chest, 1, ObjectType::Revolver);
  WearOut(Take(Give(Body, 0, ObjectType::Revolver)));
  EXPECT_EQ(Held(), &best);
  EXPECT_EQ(Contents(Chest), "Revolver:1 - - -");
  EXPECT_TRUE(Hint.Message.empty());
}

TEST_F(EquipmentTest, WithoutASpareANewWeaponIsOffered) {
  Give(Chest, 0, ObjectType::Revolver);  // which is not his
  WearOut(Take(Give(Body, 0, ObjectType::Revolver)));
  EXPECT_EQ(Contents(Body), "- - - -");
  EXPECT_EQ(Contents(Chest), "Revolver:1 - - -");
  EXPECT_EQ(Held(), nullptr);
  EXPECT_EQ(Hint.Message, "Get FREE \nRevolver");
  EXPECT_EQ(Hint.ButtonText, "EQUIP");
  EXPECT_TRUE(Hint.DisplayVideo);

  // Stands for pressing the button. The hint was copied when it arrived, so its action can be run
  // later, after the checks on its text.
  Hint.ExecuteAction();
  Run(0.3f);
  EXPECT_EQ(Contents(Body), "Revolver:1 - - -");
  // The new weapon was not made by the test, so there is no reference to compare with and it is
  // looked up among the equipped things.
  EXPECT_EQ(Held(), FindEquippedItem(Game, EEquipmentType::Weapon));
}

}  // namespace
}  // namespace game::items
