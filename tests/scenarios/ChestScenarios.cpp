/*
 * Plays through the use of chests in the running game: adding slots for an advert or for coins,
 * moving the contents to the inventory, and building and placing a new chest. Tests press the
 * buttons by name and wait for the game to react, then compare the views with the entities behind
 * them. Stores and settings are replaced by substitutes. Changes to the settings are made before
 * Load, while the chest can be filled or resized only after it, when its entity exists.
 */
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/InventorySettingsBase.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/ItemVo.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "framework/GameplayUtils.h"
#include "game/items/ActionExtensions.h"
#include "ui/containers/ChestView.h"
#include "ui/containers/InventoryView.h"
#include "ui/messages/AlertView.h"
#include "ui/offers/ActionViews.h"
#include "ui/placement/PlacementView.h"

namespace scenarios {

using core::settings::IDefaultItemsBase;
using ui::containers::ChestView;
using ui::containers::InventoryView;
using ui::offers::AActionView;
using ui::placement::PlacementView;

// A chest stands before the player.
struct GameChestActionsPlayableTest : GameplayUtils {
  static constexpr const char* InventoryOneSlotEmptyPath =
      "DropContainer/DefaultItemsBase_Inventory_One_Slot_Empty";

  void SubstituteResources() override {
    SubstituteStores();
    Substitutes.AddSubstitute<IDefaultItemsBase>(_defaultItemBase);
    SubstituteWorld({{ObjectType::Chest, {0, 1, 1}}});
    _inventorySettings.Data = {.StartCapacity = 10, .MaxSlotsForAd = 10, .AddSlotsForCoinsPrice = 20};
    Substitutes.AddSubstitute<core::settings::IInventorySettingsBase>(_inventorySettings);
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_adverts);
    MakeTutorialCompleted();
  }

  // Other stations may come first in the group, so the type decides. Fetch the chest anew after
  // each Load instead of keeping the reference, because the game is started again there.
  ecs::GameEntity& GetChest() {
    for (ecs::GameEntity& station : GameWorld().GetGroup(ecs::GameMatcher::Station()))
      if (station.station().Type == ecs::StationType::Chest) return station;
    throw engine::Error("There is no chest");
  }
  // The most slots a chest can reach: one that starts with 10 and may gain 10 more ends at 20.
  int MaxSlots() {
    const auto& settings = GetChest().containerSettings().Value;
    return settings.StartCapacity + settings.MaxSlotsForAd;
  }

  // The player must already be within reach, so a test first walks with FakeTouchDown.
  void OpenChest() {
    Press("[InteractView] Button - Interact");
    Wait(1);
    AssertUiViewActive<ChestView>();
  }
  void CloseChest() {
    Press("[CloseView] Button - Close");
    AssertUiViewInactive<InventoryView>();
    AssertUiViewInactive<ChestView>();
    Wait(1);
  }
  void ReloadGameAndValidateChest(int slots) {
    Wait(3);  // the game saves itself
    Load();
    // There is no walk before this, so it relies on the player being loaded where he stood, near
    // the chest.
    OpenChest();
    Wait(1);
    AssetChestSlots(slots);
  }
  // Goes through the game's own action, with at most ten items to a slot, so 20 ore need two
  // slots. The wait lets the actions be carried out before the chest is opened.
  void AddItemsToChest(const std::vector<ecs::ItemVo>& items) {
    for (const ecs::ItemVo& item : items)
      game::items::CreateAddItemInContainer(Get<ecs::ActionContext>(),
                                            {.ObjectType = item.Type,
                                             .Count = item.Count,
                                             .ContainerUid = GetChest().uid().Value,
                                             .MaxItemCountInSlot = 10});
    Wait(1);
  }
  // Counts the entities that lie in the container, one for each stack, and not the number of items
  // in them.
  int CountStacksIn(const ecs::GameEntity& container) {
    return GameWorld().GetEntitiesWithInContainer(container.uid().Value).Count();
  }

  Mock::DefaultItemBase _defaultItemBase;
  Mock::InventorySettingsBase _inventorySettings;
  Mock::AdEmulatorSettings _adverts;
};

TEST_F(GameChestActionsPlayableTest, Expand_Chest_For_Ad_Success) {
  Load();
  FakeTouchDown(250);
  OpenChest();
  AssertExpand<ChestView>(true);
  const int slots = GetChest().containerSettings().Value.StartCapacity;
  AssetChestSlots(slots);
  // One advert gives exactly one slot. The check after the reload shows that it was saved and not
  // only drawn.
  ExpandContainerForAd<ChestView>();
  AssetChestSlots(slots + 1);
  AssertExpand<ChestView>(true);
  CloseChest();
  ReloadGameAndValidateChest(slots + 1);
  AssertExpand<ChestView>(true);
}

TEST_F(GameChestActionsPlayableTest, Expand_Chest_For_Coins_Success) {
  Load();
  AddCoinsForPlayer(100);
  FakeTouchDown(250);
  OpenChest();
  AssertExpand<ChestView>(true);
  // A copy and not a reference, because it is still used after the reload.
  const auto settings = GetChest().containerSettings().Value;
  AssetChestSlots(settings.StartCapacity);

  ExpandContainer<ChestView>();
  Wait(1);
  AssertUiViewActive<AActionView>();
  // Read just before paying, so the check compares a difference and doesn't depend on what the
  // player had at the start.
  const int coins = GetCoinsBalance();
  Press("[ActionForCoins] Button - Take for coins");
  Wait(3);
  AssertUiViewInactive<AActionView>();
  // With a price of zero the next check would pass even if nothing had been taken.
  ASSERT_GT(settings.AddSlotsForCoinsPrice, 0);
  ASSERT_EQ(coins - GetCoinsBalance(), settings.AddSlotsForCoinsPrice);
  AssetChestSlots(settings.StartCapacity + 1);
  AssertExpand<ChestView>(true);
  CloseChest();
  ReloadGameAndValidateChest(settings.StartCapacity + 1);
  AssertExpand<ChestView>(true);
}

TEST_F(GameChestActionsPlayableTest, Max_Slots_To_Expand_Fail) {
  Load();
  // Set directly on the entity, before the view opens, instead of expanding slot by slot. At the
  // maximum the view must no longer offer to expand.
  GetChest().ReplaceCapacity(MaxSlots());
  FakeTouchDown(250);
  OpenChest();
  AssertExpand<ChestView>(false);
  CloseChest();
  ReloadGameAndValidateChest(MaxSlots());
  AssertExpand<ChestView>(false);
}

TEST_F(GameChestActionsPlayableTest, Expand_Last_Slot_For_Ad) {
  Load();
  // One below the maximum is the edge case: expanding is still offered, one advert fills the gap,
  // and then the offer must be gone.
  GetChest().ReplaceCapacity(MaxSlots() - 1);
  FakeTouchDown(250);
  OpenChest();
  AssertExpand<ChestView>(true);
  AssetChestSlots(MaxSlots() - 1);
  ExpandContainerForAd<ChestView>();
  AssetChestSlots(MaxSlots());
  AssertExpand<ChestView>(false);
  CloseChest();
  ReloadGameAndValidateChest(MaxSlots());
  AssertExpand<ChestView>(false);
}

TEST_F(GameChestActionsPlayableTest, TakeAllItems_Chest_Success) {
  Load();
  AddItemsToChest({{ObjectType::Plank, 10}, {ObjectType::Ore, 20}});
  FakeTouchDown(250);
  OpenChest();
  Press("[ChestView] Button - TakeAll");
  Wait(1);
  // The slots of the view stay after the items have left, so each is checked for an empty uid.
  for (const auto* slot : Find<ChestView>().GetItems()) ASSERT_EQ(slot->EntityUid(), ecs::Uid::Empty);
  InventoryHasItem(0, ObjectType::Plank, 10);
  // The ore was split by ten in the chest but lies in one inventory slot, so that limit holds only
  // for the chest.
  InventoryHasItem(1, ObjectType::Ore, 20);
  CloseChest();
}

TEST_F(GameChestActionsPlayableTest, TakeAllItems_Chest_CannotExpandInventory_SlotsLimit) {
  // Five different kinds need five slots. With one free slot and at most three more to gain, only
  // four would fit, so something must stay in the chest and the player gets an alert.
  _inventorySettings.Data.MaxSlotsForAd = 3;
  _defaultItemBase = Read<Mock::DefaultItemBase>(InventoryOneSlotEmptyPath);
  Load();
  AddItemsToChest({{ObjectType::Plank, 10},
                   {ObjectType::Ore, 10},
                   {ObjectType::Apple, 10},
                   {ObjectType::Axe, 10},
                   {ObjectType::Bonfire, 10}});
  FakeTouchDown(250);
  OpenChest();
  Press("[ChestView] Button - TakeAll");
  Wait(1);
  AssertUiViewActive<ui::messages::AlertView>();
  ASSERT_GT(CountStacksIn(GetChest()), 0);
}

// Here the limit keeps its value of 10, so lack of room leads to an advert instead of an alert.
// Once it has been watched, everything has to be moved without another press on TakeAll.
TEST_F(GameChestActionsPlayableTest, TakeAllItems_Chest_Frictionless_ExpandInventory) {
  _defaultItemBase = Read<Mock::DefaultItemBase>(InventoryOneSlotEmptyPath);
  Load();
  AddItemsToChest({{ObjectType::Plank, 10}, {ObjectType::Ore, 20}});
  FakeTouchDown(250);
  OpenChest();
  Press("[ChestView] Button - TakeAll");
  Wait(1);
  WatchAd();
  ASSERT_EQ(CountStacksIn(GetChest()), 0);
}

// The player builds his own.
struct GameBuildAndPlaceChestPlayableTest : GameplayUtils {
  void SubstituteResources() override {
    SubstituteStores();
    _defaultItemBase.Data = {{ObjectType::Plank, 10}, {ObjectType::Nail, 2}, {ObjectType::Rope, 4}};
    Substitutes.AddSubstitute<IDefaultItemsBase>(_defaultItemBase);
    const ObjectType floor = ObjectType::WoodenFloor;
    // Three floors in a row, from z = 0 to z = 2, form the whole deck on which a chest can be
    // placed.
    SubstituteWorld({{floor, {0, 0, 0}}, {floor, {0, 0, 1}}, {floor, {0, 0, 2}}});
    MakeTutorialCompleted();
  }
  void HasPlacedChests(int count) {
    AssertEntityMatch({"Chest",
                       [](const ecs::GameEntity& thing) {
                         // A chest in the inventory has the same type, and only one that has been
                         // placed has a Place. That is asked first, so the type is read only from
                         // placed things.
                         return thing.hasPlace() && thing.objectType().Value == ObjectType::Chest;
                       },
                       {},
                       count});
  }

  Mock::DefaultItemBase _defaultItemBase;
};

TEST_F(GameBuildAndPlaceChestPlayableTest, BuildAndPlaceChest_Test) {
  Load();
  Press("[InteractView] Button - Craft");
  Wait(1);
  InventoryHasItem(0, ObjectType::Plank, 10);
  InventoryHasItem(1, ObjectType::Nail, 2);
  InventoryHasItem(2, ObjectType::Rope, 4);
  PressOnReceipt(ObjectType::Chest);
  Press("[CraftStartView] - ButtonStart");
  Wait(1);
  // The materials lay in slots 0 to 2 when the chest was made, so it comes into slot 3.
  InventoryHasItem(3, ObjectType::Chest, 1);
  PressInventoryItem(3);
  Wait(1);
  Press("[InventoryView] Button - Placement");
  AssertUiViewActive<PlacementView>();
  Wait(2);
  FakeTouchDown(150);
  Press("[PlacementView] Button - Interact");
  Wait(2);
  HasPlacedChests(0);  // that was beyond the deck
  AssertUiViewActive<PlacementView>();
  // A refused press leaves the placement open, so the player can aim again and press once more
  // without going back to the inventory.
  FakeTouchDown(250);
  Press("[PlacementView] Button - Interact");
  Wait(2);
  HasPlacedChests(1);
  AssertUiViewActive<PlacementView>();  // the next press would offer a second one
}

}  // namespace scenarios
