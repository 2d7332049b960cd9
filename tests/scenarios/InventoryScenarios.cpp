/*
 * Plays the bag window as a player would and checks what its cells, buttons and slot count show
 * afterwards. One base fixture swaps the stores, map, spawn settings, starting items, player
 * parameters and advert settings for test ones and offers the steps to open, select and close;
 * small fixtures on top of it group the tests. A test that needs another bag changes the mock
 * field before Load(), since the game starts with it.
 */
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/InventorySettingsBase.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "ecs/model/game/Capacity.h"
#include "framework/GameplayUtils.h"
#include "ui/containers/InventoryView.h"
#include "ui/containers/slots/LinkableItemSlot.h"
#include "ui/messages/ConfirmationView.h"
#include "ui/offers/ActionViews.h"

namespace scenarios {

using ui::containers::InventoryView;

// The player has an apple, two bottles of water and a can of gasoline.
struct AInventoryPlayableTest : GameplayUtils {
  // An override must call this one as well, as the expanding fixture does, or the game loads
  // without these mocks.
  void SubstituteResources() override {
    SubstituteStores();
    SubstituteMap();
    Substitutes.AddSubstitute<core::settings::IObjectSpawnSettingsBase>(_spawnSettings);
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
    Substitutes.AddSubstitute<core::settings::IPlayerParameters>(_playerParameters);
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_adverts);
    MakeTutorialCompleted();
  }

  void OpenInventory() {
    Press("[InteractView] Button - Inventory");
    AssertUiViewActive<InventoryView>();
    Wait(1);
  }
  void CloseInventory() {
    Press("[CloseView] Button - Close");
    AssertUiViewInactive<InventoryView>();
  }
  // The cell numbers follow the resource read into _defaultItemBase, and the tests lean on them:
  // cell 1 is the only stack above one item, thus the one that can be split.
  void ValidateItems() {
    InventoryHasItem(0, ObjectType::Apple, 1);
    InventoryHasItem(1, ObjectType::BottleOfWater, 2);
    InventoryHasItem(2, ObjectType::Gasoline, 1);
  }
  // The buttons for the selected stack.
  void AssertButtons(bool canUse, bool canSplit) {
    // The first pair is written out to give the list its element type; the braced ones after it
    // are converted to it. Use and Drop share one flag, so (true, false) expects both of them and
    // no Split.
    for (const auto& [button, isThere] : {std::pair("Use", canUse), {"Drop", canUse}, {"Split", canSplit}}) {
      const std::string name = std::string("[InventoryView] Button - ") + button;
      isThere ? AssertObjectActive(name) : AssertObjectInactive(name);
    }
  }
  void SelectItem(int cell, bool canSplit) {
    PressInventoryItem(cell);
    Wait(1);
    AssertButtons(true, canSplit);
  }

  Mock::DefaultItemBase _defaultItemBase = Read<Mock::DefaultItemBase>("InventoryActions/DefaultItemsBase");
  Mock::SpawnSettingsBase _spawnSettings =
      Read<Mock::SpawnSettingsBase>("InventoryActions/ObjectSpawnSettings");
  core::settings::InitialPlayerParametersBase _playerParameters =
      Read<core::settings::InitialPlayerParametersBase>("InventoryActions/InitialPlayerParametersBase");
  Mock::AdEmulatorSettings _adverts;
};

struct DropItemFromInventoryPlayableTest : AInventoryPlayableTest {};

TEST_F(DropItemFromInventoryPlayableTest, Drop_Item) {
  Load();
  OpenInventory();
  ValidateItems();
  SelectItem(0, false);
  Press("[InventoryView] Button - Drop");
  AssertUiViewActive<ui::messages::ConfirmationView>();
  Press("[ConfirmationView] Button - Confirm");
  AssertUiViewInactive<ui::messages::ConfirmationView>();
  InventoryCellIsEmpty(0);
  // With the stack gone nothing is selected, so none of the three buttons may stay. Cell 1 is
  // selected next, which shows that the water kept its cell.
  AssertButtons(false, false);
  SelectItem(1, true);
  CloseInventory();
}

struct UseItemFromInventoryPlayableTest : AInventoryPlayableTest {};

TEST_F(UseItemFromInventoryPlayableTest, Use_Item) {
  Load();
  OpenInventory();
  ValidateItems();
  SelectItem(0, false);
  Press("[InventoryView] Button - Use");
  Wait(1);
  InventoryCellIsEmpty(0);
  AssertButtons(false, false);
  SelectItem(1, true);
  CloseInventory();
}

struct SplitItemFromInventoryPlayableTest : AInventoryPlayableTest {};

TEST_F(SplitItemFromInventoryPlayableTest, Split_Item_Success) {
  Load();
  OpenInventory();
  ValidateItems();
  SelectItem(1, true);
  Press("[InventoryView] Button - Split");
  Wait(1);
  InventoryHasItem(1, ObjectType::BottleOfWater, 1);
  // Two bottles become one and one. Cells 0 to 2 are taken, so the new stack lands in cell 3; the
  // selected one has a single bottle left and loses its Split button.
  InventoryHasItem(3, ObjectType::BottleOfWater, 1);
  AssertButtons(true, false);
  CloseInventory();
}

TEST_F(SplitItemFromInventoryPlayableTest, Split_Item_One_Item_Fail) {
  Load();
  OpenInventory();
  SelectItem(0, false);
}

TEST_F(SplitItemFromInventoryPlayableTest, Split_Item_When_Full_Inventory_Fail) {
  _defaultItemBase = Read<Mock::DefaultItemBase>("InventoryActions/Split_Full_DefaultItemsBase");
  Load();
  OpenInventory();
  SelectItem(1, false);
}

TEST_F(SplitItemFromInventoryPlayableTest, Split_Item_InFuelBurner) {
  // One stack of planks fills cell 0, so the part split off is looked for in cell 1.
  _defaultItemBase.Data = {{ObjectType::Plank, 3}};
  Load();
  FakeMoveBackward();
  Wait(0.3f);
  FakeMoveStop();
  FakeTouchDown(350);
  Wait(1);
  Interact();
  Wait(1);
  PressInventoryItem(0);
  Press("[InventoryView] Button - Split");
  Wait(1);
  const ui::containers::LinkableItemSlot& slot = *Find<InventoryView>().GetItems()[1];
  ASSERT_TRUE(slot.FuelFrame->IsActive());
  // std::stoi throws on a text without a number, so an empty count fails the test too.
  ASSERT_GT(std::stoi(slot.TextFuelCount->Text()), 0);
}

// The bag has 10 slots, and room for 5 more.
struct ExpandInventoryPlayableTest : AInventoryPlayableTest {
  static constexpr int StartCapacity = 10, MaxSlots = 15, AddSlotsForCoinsPrice = 20;

  void SubstituteResources() override {
    AInventoryPlayableTest::SubstituteResources();
    // The second value is the number of slots that can be added, not the limit: 15 - 10 = 5.
    _inventorySettings.Data = {StartCapacity, MaxSlots - StartCapacity, AddSlotsForCoinsPrice};
    Substitutes.AddSubstitute<core::settings::IInventorySettingsBase>(_inventorySettings);
  }
  // Expanding is offered below the limit only: at 14 slots it is there, at 15 it is gone.
  void ValidateSlots(int slots) {
    AssetInventorySlots(slots);
    AssertExpand<InventoryView>(slots < MaxSlots);
  }

  Mock::InventorySettingsBase _inventorySettings;
};

TEST_F(ExpandInventoryPlayableTest, Expand_Inventory_For_Coins_Success) {
  Load();
  AddCoinsForPlayer(100);
  OpenInventory();
  ValidateSlots(StartCapacity);
  ExpandContainer<InventoryView>();
  Wait(1);
  AssertUiViewActive<ui::offers::AActionView>();
  Press("[ActionForCoins] Button - Take for coins");
  Wait(3);
  AssertUiViewInactive<ui::offers::AActionView>();
  // 100 - 20 leaves 80 coins, and the bag grows by one slot, from 10 to 11.
  ASSERT_EQ(GetCoinsBalance(), 100 - AddSlotsForCoinsPrice);
  ValidateSlots(StartCapacity + 1);
  CloseInventory();
}

TEST_F(ExpandInventoryPlayableTest, Expand_Inventory_For_Ad_Success) {
  Load();
  OpenInventory();
  ValidateSlots(StartCapacity);
  ExpandContainerForAd<InventoryView>();
  ValidateSlots(StartCapacity + 1);
  CloseInventory();
}

TEST_F(ExpandInventoryPlayableTest, Expand_Max_Slots_To_Expand_Fail) {
  Load();
  // Sets the capacity before the window opens, which saves buying five slots one by one.
  GameWorld().inventoryEntity()->ReplaceCapacity(MaxSlots);
  OpenInventory();
  ValidateSlots(MaxSlots);
  CloseInventory();
}

TEST_F(ExpandInventoryPlayableTest, Expand_Last_Slot_For_Ad) {
  Load();
  GameWorld().inventoryEntity()->ReplaceCapacity(MaxSlots - 1);
  OpenInventory();
  ValidateSlots(MaxSlots - 1);
  ExpandContainerForAd<InventoryView>();
  ValidateSlots(MaxSlots);
  CloseInventory();
}

TEST_F(ExpandInventoryPlayableTest, Fix_Expand_Inventory_Split_Select_Item) {
  _defaultItemBase.Data = {{ObjectType::Plank, 10}};
  // Planks in cell 0 and nine workbenches in cells 1 to 9 fill all ten slots, so the slot added by
  // the advert, cell 10, is the only room for a split.
  _defaultItemBase.Data.insert(_defaultItemBase.Data.end(), 9, {ObjectType::Workbench, 1});
  Load();
  OpenInventory();
  ValidateSlots(StartCapacity);
  ExpandContainerForAd<InventoryView>();
  ValidateSlots(StartCapacity + 1);
  PressInventoryItem(0);
  Press("[InventoryView] Button - Split");
  InventoryHasItem(10, ObjectType::Plank, 5);
  // The selection must move to the new cell: Drop has to empty cell 10 and leave the 5 planks of
  // cell 0 alone.
  PressInventoryItem(10);
  Press("[InventoryView] Button - Drop");
  Press("[ConfirmationView] Button - Confirm");
  Wait(1);
  InventoryCellIsEmpty(10);
  InventoryHasItem(0, ObjectType::Plank, 5);
  CloseInventory();
}

}  // namespace scenarios
