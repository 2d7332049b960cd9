/*
 * Checks the player and the slots in the game's panels. Player checks describe an EntityMatchCase
 * and hand it to AssertEntityMatch. Slot checks first require the panel to be active, then pick a
 * slot with SlotAt; those that need the contents follow the slot's uid through EntityOf to the
 * entity, so that view and world are held against each other. A wrong index or uid throws an
 * engine::Error, while a wrong value fails an assertion.
 */
#include "framework/GameplayAssert.h"

#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Thirst.h"
#include "ui/containers/ChestView.h"
#include "ui/containers/DropContainerView.h"
#include "ui/containers/EquipmentView.h"
#include "ui/containers/InventoryView.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/fuel/FuelBurnerView.h"
#include "ui/log/DisplayLogView.h"

namespace scenarios {

using ecs::GameEntity;
using namespace ui::containers;
using ui::crafting::CraftSlotsView;
using ui::crafting::LinkableCraftSlotItemView;

namespace {

// SlotAt puts the number of slots in {0} and the requested index in {1}. Since indexes start at 0,
// asking for cell 5 of 5 reads "Inventory contain 5 but you call 5".
constexpr const char* NoInventoryCell = "Inventory contain {0} but you call {1}";
constexpr const char* NoCraftSlot = "CraftSlotView contain {0} but you call {1}";

bool IsPlayer(const GameEntity& entity) {
  return entity.isPlayer();
}

}  // namespace

void GameplayAssert::PlayerExists() {
  // The case leaves Count at 1, so a second player fails it just as a missing one does.
  AssertEntityMatch(
      {"PlayerExists", IsPlayer, [](const GameEntity& player) { return !player.isDestroyed(); }});
}

void GameplayAssert::PlayerDead() {
  // The filter does all the work here: exactly one entity must be flagged isPlayerDead, and
  // nothing more is asked of it.
  AssertEntityMatch({"PlayerDead", [](const GameEntity& entity) { return entity.isPlayerDead(); }, {}});
}

// The player entity must still be in the world with isDestroyed set. Once it is removed, the count
// is 0 instead of 1 and the case no longer holds.
void GameplayAssert::PlayerDestroyed(float timeout) {
  AssertEntityMatch({"PlayerDead", IsPlayer, [](const GameEntity& player) { return player.isDestroyed(); }},
                    timeout);
}

void GameplayAssert::AssertPlayerHealth(float health) {
  // Health, hunger and thirst are compared with a relative tolerance: for 50, a value of 50.00001
  // passes and 50.001 does not.
  AssertEntityMatch({"PlayerHealth", IsPlayer, [health](const GameEntity& player) {
                       return IsApproximately(player.health().Value, health);
                     }});
}

void GameplayAssert::AssertPlayerHunger(float hunger) {
  AssertEntityMatch({"PlayerHunger", IsPlayer, [hunger](const GameEntity& player) {
                       return IsApproximately(player.hunger().Value, hunger);
                     }});
}

void GameplayAssert::AssertPlayerThirst(float thirst) {
  AssertEntityMatch({"PlayerThirst", IsPlayer, [thirst](const GameEntity& player) {
                       return IsApproximately(player.thirst().Value, thirst);
                     }});
}

GameEntity& GameplayAssert::EntityOf(ecs::Uid uid) {
  GameEntity* entity = GameWorld().GetEntityWithUid(uid);
  // This has to throw, because gtest's ASSERT macros return without a value and can't be used in a
  // function that returns a reference.
  if (!entity) throw engine::Error("[GameplayAssert] The slot shows nothing that exists");
  return *entity;
}

void GameplayAssert::SlotHasItem(const LinkableItemSlot& slot, ObjectType type, std::optional<int> count) {
  const GameEntity& stack = EntityOf(slot.EntityUid());
  // A failed ASSERT leaves the method, so the values below are read only when their components
  // exist.
  ASSERT_TRUE(stack.hasObjectType());
  ASSERT_TRUE(stack.hasCount());
  ASSERT_EQ(stack.objectType().Value, type);
  // Without a count, a stack of any size passes. EquipmentHasItem relies on this.
  if (count) {
    ASSERT_EQ(stack.count().Value, *count);
  }
}

void GameplayAssert::InventoryCellIsEmpty(int cell) {
  AssertUiViewActive<InventoryView>();
  // Emptiness is judged by the hidden icon alone; the world is not asked.
  ASSERT_FALSE(
      SlotAt(Find<InventoryView>().GetItems(), cell, NoInventoryCell).ImageIcon->Owner().IsActiveItself());
}

void GameplayAssert::InventoryHasItem(int cell, ObjectType type, int count) {
  AssertUiViewActive<InventoryView>();
  SlotHasItem(SlotAt(Find<InventoryView>().GetItems(), cell, NoInventoryCell), type, count);
}

void GameplayAssert::EquipmentHasItem(int cell, ObjectType type) {
  AssertUiViewActive<EquipmentView>();
  SlotHasItem(SlotAt(Find<EquipmentView>().GetItems(), cell, "Equipment contain {0} but you call {1}"), type,
              {});
}

void GameplayAssert::DropContainerHasItem(int cell, ObjectType type, int count) {
  AssertUiViewActive<DropContainerView>();
  SlotHasItem(
      SlotAt(Find<DropContainerView>().GetItems(), cell, "Drop container contain {0} but you call {1}"), type,
      count);
}

void GameplayAssert::CraftSlotHasItem(int slot, ObjectType type, bool isInProcessing,
                                      std::optional<int> count) {
  AssertUiViewActive<CraftSlotsView>();
  const auto& view = SlotAt(Find<CraftSlotsView>().CollectionCraftSlotItems.GetItems(), slot, NoCraftSlot);
  ASSERT_TRUE(view.ImageIcon->Owner().IsActiveItself());
  ASSERT_TRUE(view.ImageIcon->Sprite);
  // Type and count sit on the craft slot's own entity, so the slot is both the place and its
  // product.
  const GameEntity& entity = EntityOf(view.EntityUid());
  ASSERT_TRUE(entity.isCraftSlot());
  ASSERT_TRUE(entity.hasObjectType());
  ASSERT_TRUE(entity.hasCount());
  ASSERT_EQ(entity.isInProcessing(), isInProcessing);
  if (count) {
    ASSERT_EQ(entity.count().Value, *count);
  }
  ASSERT_EQ(entity.objectType().Value, type);
}

void GameplayAssert::CraftSlotEmpty(int slot) {
  AssertUiViewActive<CraftSlotsView>();
  const auto& view = SlotAt(Find<CraftSlotsView>().CollectionCraftSlotItems.GetItems(), slot, NoCraftSlot);
  ASSERT_FALSE(view.ImageIcon->Owner().IsActiveItself());
  const GameEntity& entity = EntityOf(view.EntityUid());
  ASSERT_TRUE(entity.isCraftSlot() && entity.isAvailable());
  // A single leftover of an earlier craft is enough to fail. The slot's entity itself must still
  // exist, or EntityOf throws.
  ASSERT_FALSE(entity.hasObjectType() || entity.hasCount() || entity.hasCountdown() || entity.hasCoins());
  ASSERT_FALSE(entity.isCompleted() || entity.isInProcessing());
}

void GameplayAssert::CanTakeItemFromCraftSlot(int slot) {
  AssertUiViewActive<CraftSlotsView>();
  const auto& view = SlotAt(Find<CraftSlotsView>().CollectionCraftSlotItems.GetItems(), slot, NoCraftSlot);
  ASSERT_TRUE(view.ImageIcon->Sprite);
  const GameEntity& entity = EntityOf(view.EntityUid());
  ASSERT_TRUE(entity.isCraftSlot() && entity.isAvailable());
  // A finished product is told from one still in the making by isCompleted, with no countdown
  // left. Coins must be present here, whereas CraftSlotEmpty wants them gone.
  ASSERT_TRUE(entity.hasObjectType() && entity.hasCount() && entity.hasCoins() && entity.isCompleted());
  ASSERT_FALSE(entity.isInProcessing() || entity.hasCountdown());
}

void GameplayAssert::AssertFuelSlot(int slot, bool isAvailable, ObjectType type, std::optional<int> count) {
  AssertUiViewActive<ui::fuel::FuelBurnerView>();
  const auto& view = SlotAt(Find<ui::fuel::FuelBurnerView>().FuelSlotItems.GetItems(), slot,
                            "FuelBurnerView contain {0} slots but you call {1}");
  const GameEntity& entity = EntityOf(view.EntityUid());
  ASSERT_TRUE(entity.isFuelSlot() && entity.hasCoins());
  // The plus is visible exactly when the slot is not available.
  ASSERT_EQ(view.Plus->IsActiveItself(), !isAvailable);
  ASSERT_EQ(entity.isAvailable(), isAvailable);
  // None stands for an empty slot, which must have no icon, type or count. So (0, true, Plank, 20)
  // wants an icon and 20 planks, while (1, false) wants a plus and nothing else. A count may only
  // be given together with a type, since an empty slot has none to read.
  const bool isFull = type != ObjectType::None;
  ASSERT_EQ(view.ImageIcon->Owner().IsActiveItself(), isFull);
  ASSERT_EQ(entity.hasObjectType(), isFull);
  ASSERT_EQ(entity.hasCount(), isFull);
  if (isFull) {
    ASSERT_EQ(entity.objectType().Value, type);
  }
  if (count) {
    ASSERT_EQ(entity.count().Value, *count);
  }
}

void GameplayAssert::AssetInventorySlots(int expected) {
  AssertUiViewActive<InventoryView>();
  ASSERT_EQ(Find<InventoryView>().GetInventorySlots(), expected);
  // Reached only when the number was right, as a failed ASSERT_EQ returns before the frame.
  Game->RunFrame();
}

void GameplayAssert::AssetChestSlots(int expected) {
  AssertUiViewActive<ChestView>();
  ASSERT_EQ(Find<ChestView>().GetChestSlots(), expected);
  Game->RunFrame();
}

// It is enough that the log panel is shown; its text is not looked at.
void GameplayAssert::AssertGameLog() {
  AssertUiViewActive<ui::log::DisplayLogView>();
}

}  // namespace scenarios
