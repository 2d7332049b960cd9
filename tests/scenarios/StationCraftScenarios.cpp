/*
 * Crafts things at the bonfire and follows them from the craft slot into the bag, the equipment or
 * the coin balance. StartCraftItem() sets the receipts, loads the game and starts the first craft;
 * the tests then wait or pay through SpeedUp(), and take the product. The tests also cover a full
 * bag, too few coins and a restart in the middle of a craft.
 */
#include "BonfireScenario.h"
#include "ui/containers/InventoryView.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/offers/ActionViews.h"

namespace scenarios {

struct GameCraftItemInStationPlayableTest : BonfireScenario {
  static constexpr const char* ReceiptsBase = "Craft/ReceiptsBase";
  static constexpr const char* ReceiptsBaseHat = "Craft/ReceiptsBase_Hat";
  static constexpr const char* ReceiptsBaseCoinsCraft = "Craft/ReceiptsBaseCoinsCraft";
  static constexpr const char* ReceiptsBaseNoCoins = "Craft/ReceiptsBaseNoCoins";
  static constexpr const char* ReceiptsBaseWithProcessTime = "Craft/ReceiptsBase_ProcessTime";
  static constexpr const char* ReceiptsBaseWaitProcessing = "Craft/ReceiptsBase_WaitProcessing";
  static constexpr const char* InventoryFull = "Collect/DefaultItemsBase_InventoryFull";

  // The receipts, and the starting items if a test changes them, must be in place before Load().
  // takesTime tells whether the product is still in work after the pause or ready already.
  void StartCraftItem(const char* receipts, ObjectType product, bool takesTime) {
    SubstituteReceipts(receipts);
    Load();
    OpenBonfire();
    AssertUiViewActive<ui::crafting::CraftSlotsView>();
    AssertUiViewActive<ui::crafting::CraftStartView>();
    StartCraft();
    Wait(1);
    CraftSlotHasItem(0, product, takesTime);
    Validate4BonfireSlots();
  }
  // In whatever state they are.
  void Validate4BonfireSlots() {
    // A slot is an entity in the bonfire and stays when its item is taken, so the count is 4
    // before and after.
    ASSERT_EQ(GameWorld().GetEntitiesWithInContainer(Bonfire().uid().Value).Count(), 4);
  }
  void SpeedUp(const char* payButton) {
    PressSpeedUpItemFromSlot(0);
    Wait(1);
    AssertUiViewActive<ui::offers::AActionView>();
    Press(payButton);
    Wait(3);
    AssertUiViewInactive<ui::offers::AActionView>();
    CanTakeItemFromCraftSlot(0);
  }
  void TakeCoal(int inBagThen) {
    PressTakeItemFromSlot(0);
    Wait(1);
    // Coal lands in cell 2, behind the starting items. The number is the whole stack: a craft adds
    // 2, so the tests expect 2 after the first and 4 after the second.
    InventoryHasItem(2, ObjectType::Coal, inBagThen);
    Validate4BonfireSlots();
    CraftSlotEmpty(0);
  }
};

TEST_F(GameCraftItemInStationPlayableTest, Gameplay_Craft_Item) {
  StartCraftItem(ReceiptsBase, ObjectType::Coal, false);
  TakeCoal(2);
}

TEST_F(GameCraftItemInStationPlayableTest, Gameplay_Craft_Item_WaitProcessing) {
  StartCraftItem(ReceiptsBaseWaitProcessing, ObjectType::Coal, true);
  // Nobody pays here: the craft has to finish by itself within this wait.
  Wait(4);
  TakeCoal(2);
}

TEST_F(GameCraftItemInStationPlayableTest, Gameplay_Craft_Item_ExpandInventory_And_Take_Item) {
  _defaultItemBase = Read<Mock::DefaultItemBase>(InventoryFull);
  StartCraftItem(ReceiptsBase, ObjectType::Coal, false);
  const int slots = Find<ui::containers::InventoryView>().GetInventorySlots();
  AddCoinsForPlayer(100);
  PressTakeItemFromSlot(0);
  AssertUiViewActive<ui::offers::AActionView>();
  Press("[ActionForCoins] Button - Take for coins");
  Wait(2);
  // Cells count from zero, so the old number of slots is the index of the new cell: with 10 slots
  // the coal goes to cell 10 of 11.
  AssetInventorySlots(slots + 1);
  InventoryHasItem(slots, ObjectType::Coal, 2);
}

TEST_F(GameCraftItemInStationPlayableTest, Gameplay_Craft_Armor_And_Equip) {
  _defaultItemBase = Read<Mock::DefaultItemBase>(InventoryFull);
  StartCraftItem(ReceiptsBaseHat, ObjectType::Hat, false);
  // A hat goes straight to the equipment, so taking it needs no free cell.
  PressTakeItemFromSlot(0);
  Wait(1);
  CraftSlotEmpty(0);
  AssertUiViewInactive<ui::offers::AActionView>();  // although the bag is full
  Close();
  Wait(1);
  OpenInventory();
  Wait(1);
  EquipmentHasItem(1, ObjectType::Hat);
}

TEST_F(GameCraftItemInStationPlayableTest, Gameplay_Craft_Item_SpeedUp_For_VideoAd_And_Take) {
  StartCraftItem(ReceiptsBaseWithProcessTime, ObjectType::Coal, true);
  SpeedUp("[VideoAdOrCoinsView] Button - ShowAd");
  TakeCoal(2);
  StartCraft();
  Wait(1);
  CraftSlotHasItem(0, ObjectType::Coal, true);
  SpeedUp("[VideoAdOrCoinsView] Button - ShowAd");
  TakeCoal(4);
}

TEST_F(GameCraftItemInStationPlayableTest, Gameplay_Craft_Item_SpeedUp_For_Coins_And_Take) {
  constexpr int Price = 50;
  StartCraftItem(ReceiptsBaseWithProcessTime, ObjectType::Coal, true);
  AddCoinsForPlayer(100);
  SpeedUp("[ActionForCoins] Button - Take for coins");
  // 100 - 50 leaves 50, and the second speed-up takes the last 50.
  ASSERT_EQ(GetCoinsBalance(), 100 - Price);
  TakeCoal(2);
  StartCraft();
  Wait(1);
  CraftSlotHasItem(0, ObjectType::Coal, true);
  SpeedUp("[ActionForCoins] Button - Take for coins");
  ASSERT_EQ(GetCoinsBalance(), 100 - 2 * Price);
  TakeCoal(4);
}

TEST_F(GameCraftItemInStationPlayableTest, Gameplay_Craft_Item_SpeedUp_For_Coins_And_Take_Not_Enough_Coins) {
  StartCraftItem(ReceiptsBaseNoCoins, ObjectType::Coal, true);
  PressSpeedUpItemFromSlot(0);
  Wait(1);
  AssertUiViewActive<ui::offers::ActionForCoinsView>();
  const int coins = GetCoinsBalance();
  auto& offer = Find<ui::offers::ActionForCoinsView>();
  offer.CoinsButton->Click();
  Wait(1);
  // A refused payment must change nothing: the coins stay, the offer stays open, and once it is
  // closed the coal is still in work and cell 2 is empty.
  ASSERT_EQ(GetCoinsBalance(), coins);
  ASSERT_TRUE(offer.IsShow());
  offer.CloseButton->Click();
  AssertUiViewInactive<ui::offers::AActionView>();
  InventoryCellIsEmpty(2);
  CraftSlotHasItem(0, ObjectType::Coal, true);
  Validate4BonfireSlots();
}

TEST_F(GameCraftItemInStationPlayableTest, Gameplay_Craft_Item_SpeedUp_ReloadGame) {
  StartCraftItem(ReceiptsBaseWithProcessTime, ObjectType::Coal, true);
  Wait(5);  // the game saves itself
  Load();
  // The player is expected to face the bonfire again after the restart, so Interact() opens it
  // without a walk.
  Interact();
  Wait(1);
  CraftSlotHasItem(0, ObjectType::Coal, true);
}

TEST_F(GameCraftItemInStationPlayableTest, Gameplay_Craft_Coins) {
  _defaultItemBase.Data = {{ObjectType::GoldBar, 1}};
  StartCraftItem(ReceiptsBaseCoinsCraft, ObjectType::Coin, false);
  PressTakeItemFromSlot(0);
  Wait(1.5f);  // the coins are counted in
  ASSERT_EQ(GetCoinsBalance(), 5);
  CraftSlotEmpty(0);
  // The gold bar is spent and its five coins go to the balance, so neither may be left in the bag.
  InventoryCellIsEmpty(0);
  InventoryCellIsEmpty(1);
  Validate4BonfireSlots();
}

}  // namespace scenarios
