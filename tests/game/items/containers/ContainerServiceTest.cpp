/*
 * Checks the container service through direct calls: adding with a stack limit, looking for free
 * slots, asking whether something would fit, and removing. Additions show in the slots at once,
 * while removals become requests that take effect in the next frame. A table of cases covers the
 * rule that an addition succeeds as a whole or changes nothing.
 */
#include <limits>

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/RemoveItemFromContainer.h"
#include "ecs/model/game/Equippable.h"
#include "game/items/containers/ContainersWorld.h"

namespace game::items {
namespace {

using ecs::ObjectType;
using testing::ElementsAre;

struct ContainerServiceTest : ContainersWorld {};

// One row of the table. An empty Then means that the call must fail, and a LastSlot of -1 that no
// stack is named in the answer.
struct AddCase {
  std::string About;
  int Slots;
  std::vector<std::pair<int, int>> Wood;  // slot and count
  int Count;
  std::optional<int> SlotIndex;
  std::string Then;   // unchanged when it fails
  int LastSlot = -1;  // of the stack that is answered
};

TEST_F(ContainerServiceTest, AddsEverythingOrNothing) {
  // Existing stacks are filled before new ones are opened. With 15 in one of three slots there is
  // room for 5 + 20 + 20 = 45, so 46 fails. A requested slot limits only the opening: 25 puts 5 on
  // the old stack and 20 into slot 2, while 26 would need another slot.
  const AddCase cases[] = {
      {"opens stacks from the left", 3, {}, 50, {}, "Wood:20 Wood:20 Wood:10", 2},
      {"fills up before it opens", 4, {{2, 15}}, 25, {}, "Wood:20 - Wood:20 -", 0},
      {"changes nothing without room", 3, {{2, 15}}, 46, {}, ""},
      {"fills up in the order of the slots", 3, {{2, 15}, {0, 18}}, 5, {}, "Wood:20 - Wood:18", 2},
      {"passes over full stacks", 2, {{0, 20}, {1, 5}}, 5, {}, "Wood:20 Wood:10", 1},
      {"has nothing to do", 2, {{0, 5}}, 0, {}, "Wood:5 -"},
      {"opens the slot that is asked for", 3, {{0, 15}}, 25, 2, "Wood:20 - Wood:20", 2},
      {"opens no other slot", 4, {{0, 15}}, 26, 2, ""},
      {"puts nothing on a stack that is full", 2, {{0, 20}}, 1, 0, ""},
  };
  for (const AddCase& test : cases) {
    const ecs::Uid chest = MakeContainer(test.Slots);
    for (const auto& [slot, count] : test.Wood) Put(chest, slot, ObjectType::Wood, count);
    // Taken before the call, to prove that a failed addition leaves no part behind.
    const std::string before = Contents(chest);

    const AddItemResponse response =
        Service().AddItem(ObjectType::Wood, test.Count, 20, chest, test.SlotIndex);
    EXPECT_EQ(response.Success, !test.Then.empty()) << test.About;
    EXPECT_EQ(Contents(chest), test.Then.empty() ? before : test.Then) << test.About;
    // The answer names the stack touched last, or uid 0 when nothing was added.
    EXPECT_EQ(response.CreateOrUpdateItemUid,
              test.LastSlot < 0 ? ecs::Uid(0) : StackIn(chest, test.LastSlot)->uid().Value)
        << test.About;
  }
}

TEST_F(ContainerServiceTest, StacksWithoutLimitHaveRoom) {
  // The free room of the two stacks together exceeds the range of int, so it must not simply be
  // summed.
  constexpr int Endless = std::numeric_limits<int>::max();
  const ecs::Uid crate = MakeContainer(2);
  Put(crate, 0, ObjectType::Wood, 1, Endless);
  Put(crate, 1, ObjectType::Wood, 1, Endless);
  EXPECT_TRUE(Service().AddItem(ObjectType::Wood, 30, Endless, crate).Success);
  EXPECT_EQ(Contents(crate), "Wood:31 Wood:1");
}

TEST_F(ContainerServiceTest, FindsFreeSlots) {
  Put(Bag, 0, ObjectType::Wood, 1);
  Put(Bag, 2, ObjectType::Wood, 1);
  EXPECT_EQ(Service().GetFreeSlotIndex(Bag), 1);
  Put(Bag, 1, ObjectType::Wood, 1);
  Put(Bag, 3, ObjectType::Wood, 1);
  EXPECT_EQ(Service().GetFreeSlotIndex(Bag), -1);
  // The result is the new total, 4 + 2 = 6, and the first added slot has index 4.
  EXPECT_EQ(Service().AddNewSlots(Bag, 2), 6);
  EXPECT_EQ(Service().GetFreeSlotIndex(Bag), 4);
}

TEST_F(ContainerServiceTest, CanAddItemDoesNotDivideAStack) {
  const ecs::Uid chest = MakeContainer(2);
  Put(chest, 0, ObjectType::Wood, 15);
  EXPECT_TRUE(Service().CanAddItem(ObjectType::Stone, 20, chest));
  Put(chest, 1, ObjectType::Wood, 17);
  EXPECT_TRUE(Service().CanAddItem(ObjectType::Wood, 5, chest));
  // The stacks have room for 5 and 3. Eight pieces would have to be divided, which this check
  // refuses, whereas AddItem at the end of the test does exactly that and succeeds.
  EXPECT_FALSE(Service().CanAddItem(ObjectType::Wood, 8, chest));
  EXPECT_FALSE(Service().CanAddItem(ObjectType::Stone, 1, chest));
  // Coins are accepted although both slots are taken.
  EXPECT_TRUE(Service().CanAddItem(ObjectType::Coin, 1000, chest));
  EXPECT_TRUE(Service().AddItem(ObjectType::Wood, 8, 20, chest).Success);
}

TEST_F(ContainerServiceTest, AThingThatCanBeWornNeedsNoRoomInTheBag) {
  ecs::GameEntity& equipment = Make();
  equipment.isEquipment(true);
  // The bag is filled completely, so from here on only the equipment can accept anything.
  for (int slot = 0; slot < 4; ++slot) Put(Bag, slot, ObjectType::Stone, 20);
  EXPECT_FALSE(Service().CanEquipItemOrAddToInventory(ObjectType::Wood, 1));
  EXPECT_TRUE(Service().CanEquipItemOrAddToInventory(ObjectType::Hat, 1));
  const ecs::Uid hat = Put(equipment.uid().Value, 0, ObjectType::Hat, 1);
  // The worn helmet occupies the place for hats, so a second one would need the bag, which is
  // full.
  Game.GetEntityWithUid(hat)->AddEquippable(ecs::EEquipmentType::Helmet);
  EXPECT_FALSE(Service().CanEquipItemOrAddToInventory(ObjectType::Hat, 1));
}

TEST_F(ContainerServiceTest, TakesFromAsManyStacksAsItNeedsTheSmallestFirst) {
  Put(Bag, 0, ObjectType::Wood, 4);
  Put(Bag, 1, ObjectType::Stone, 9);
  Put(Bag, 2, ObjectType::Wood, 3);
  EXPECT_EQ(Service().GetCurrentItemCountInContainerByType(ObjectType::Wood, Bag), 7);
  const auto remove = [this](int count) {
    Service().RemoveItem(ObjectType::Wood, count, Bag, ecs::ItemFromContainerSource::Craft);
    std::vector<int> counts;
    // The requests are read before the frame runs, because the frame consumes them.
    for (const ecs::ActionEntity& request : Action.GetGroup(ecs::ActionMatcher::RemoveItemFromContainer()))
      counts.push_back(request.removeItemFromContainer().RemovedCount);
    RunFrame();
    return counts;
  };
  EXPECT_THAT(remove(0), ElementsAre());
  // The stack of 3 goes entirely, then 2 of the 4, which leaves 2 in slot 0.
  EXPECT_THAT(remove(5), ElementsAre(3, 2));
  EXPECT_EQ(Contents(Bag), "Wood:2 Stone:9 - -");
  // Asking for more than there is takes the remaining 2 and does not fail.
  EXPECT_THAT(remove(5), ElementsAre(2));  // all there is
  EXPECT_EQ(Contents(Bag), "- Stone:9 - -");
}

}  // namespace
}  // namespace game::items
