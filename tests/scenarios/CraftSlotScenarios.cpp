/*
 * Plays crafting at the bonfire through its buttons and checks which craft slot ends up holding
 * the coal. The first fixture leads the player to a second craft while the open slot is busy, pays
 * coins for another slot, and then either has planks enough or must get them through a further
 * view. The second fixture opens slots from their own unlock buttons and fills them in turn.
 * Settings and items that a test changes have to be in place before Load.
 */
#include "BonfireScenario.h"
#include "core/settings/ServiceTypesBase.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/crafting/FrictionlessCraftView.h"
#include "ui/offers/ActionViews.h"

namespace scenarios {

// The only open slot of the bonfire is taken when the player starts a second craft.
struct GameFrictionlessCraftItemInStationPlayableTest : BonfireScenario {
  void SubstituteResources() override {
    BonfireScenario::SubstituteResources();
    Substitutes.AddSubstitute<core::settings::IServiceTypesBase>(_serviceTypesBase);
  }

  // The second StartCraft finds slot 0 still busy, so an offer comes up and is paid from the 100
  // coins. The number of planks decides what follows: with 10 the second craft goes straight into
  // slot 1, with 1 it stops at the view for missing resources.
  void UnlockSlotForSecondCraft(int planks) {
    _defaultItemBase.Data = {{ObjectType::WoodenFloor, 1}, {ObjectType::Plank, planks}};
    SubstituteReceipts("Craft/ReceiptsBase");
    Load();
    AddCoinsForPlayer(100);
    OpenBonfire();
    StartCraft();
    Wait(1);
    CraftSlotHasItem(0, ObjectType::Coal);
    StartCraft();
    Wait(2);
    Press("[ActionForCoins] Button - Take for coins");
    Wait(1);
  }
  void Gameplay_Craft_Item_Frictionless_Unlock_Slot_Buy_Resources() {
    UnlockSlotForSecondCraft(1);
    Press("[FrictionlessCraftView] Button - AddResourcesForAd");
    Wait(3);
    CraftSlotHasItem(1, ObjectType::Coal, false, 2);
  }

  core::settings::ServiceTypesBase _serviceTypesBase;
};

TEST_F(GameFrictionlessCraftItemInStationPlayableTest, Gameplay_Craft_Item_Frictionless_Unlock_Slot) {
  UnlockSlotForSecondCraft(10);
  CraftSlotHasItem(1, ObjectType::Coal);
}

TEST_F(GameFrictionlessCraftItemInStationPlayableTest,
       Gameplay_Craft_Item_Frictionless_Unlock_Slot_Buy_Resources_Via_ActionForCoins) {
  _serviceTypesBase.Data.ExecuteActionServiceType =
      core::settings::EExecuteActionServiceType::ExecuteActionForCoinsService;
  Gameplay_Craft_Item_Frictionless_Unlock_Slot_Buy_Resources();
}

TEST_F(GameFrictionlessCraftItemInStationPlayableTest,
       Gameplay_Craft_Item_Frictionless_Unlock_Slot_Buy_Resources_Via_ActionForVideoAndCoins) {
  _serviceTypesBase.Data.ExecuteActionServiceType =
      core::settings::EExecuteActionServiceType::ExecuteActionForAdOrCoinsService;
  Gameplay_Craft_Item_Frictionless_Unlock_Slot_Buy_Resources();
}

// The view is closed after the slot has been paid for, so the check is that slot 1 holds nothing
// and that neither view is left open.
TEST_F(GameFrictionlessCraftItemInStationPlayableTest,
       Gameplay_Craft_Item_Frictionless_Unlock_Slot_Buy_Resources_Cancel) {
  UnlockSlotForSecondCraft(1);
  Press("[FrictionlessCraftView] Button - Close");
  Wait(1);
  AssertUiViewInactive<ui::offers::AActionView>();
  AssertUiViewInactive<ui::crafting::FrictionlessCraftView>();
  CraftSlotEmpty(1);
}

// With the game's own recipes.
struct GameUnlockCraftSlotPlayableTest : BonfireScenario {
  using Slot = ui::crafting::LinkableCraftSlotItemView;

  static bool SlotUnlocked(const Slot& slot) { return !slot.Plus->IsActiveItself(); }
  // The balance is read before the press because the price is checked as a difference: 25 coins
  // become 15, and 5 after a second slot.
  void UnlockSlotForCoins(const Slot& slot) {
    slot.ButtonUnlock->Click();
    Wait(1);
    AssertUiViewActive<ui::offers::AActionView>();
    const int coins = GetCoinsBalance();
    Press("[ActionForCoins] Button - Take for coins");
    Wait(1);
    ASSERT_EQ(coins - GetCoinsBalance(), 10);
    AssertUiViewInactive<ui::offers::AActionView>();
    ASSERT_TRUE(SlotUnlocked(slot));
  }
  // Crafts are expected to fill the first free slot, so callers pass the slots in rising order.
  void CraftItemInSlot(int slot) {
    StartCraft();
    Wait(1);
    CraftSlotHasItem(slot, ObjectType::Coal, true);
    Wait(1);
  }
};

TEST_F(GameUnlockCraftSlotPlayableTest, UnlockSlots) {
  Load();
  AddCoinsForPlayer(25);
  OpenBonfire();
  AssertUiViewActive<ui::crafting::CraftSlotsView>();
  AssertUiViewActive<ui::crafting::CraftStartView>();
  const auto slots = Find<ui::crafting::CraftSlotsView>().CollectionCraftSlotItems.GetItems();
  ASSERT_EQ(slots.size(), 4);
  for (int i = 0; i < 4; ++i) ASSERT_EQ(SlotUnlocked(*slots[i]), i == 0);

  UnlockSlotForCoins(*slots[1]);
  UnlockSlotForCoins(*slots[2]);
  for (const int slot : {0, 1, 2}) CraftItemInSlot(slot);
}

}  // namespace scenarios
