/*
 * Walks the player to a crate, opens it, and moves its contents into the bag, checking the windows
 * against the entities in the game world. A locked crate first brings up an offer that is settled
 * by an advert or by coins. What happens on taking depends on the room in the bag, so the tests
 * vary the default items, the capacity and the number of slots that can be added, all before Load.
 * Coins from the crate go to the balance and need no slot.
 */
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/InventorySettingsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "core/settings/TileLootSpawnScriptable.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "framework/GameplayUtils.h"
#include "framework/MockServices.h"
#include "game/items/ActionExtensions.h"
#include "ui/ads/LoadAdView.h"
#include "ui/containers/DropContainerView.h"
#include "ui/containers/InventoryView.h"
#include "ui/hud/indicators/VitalParametersView.h"
#include "ui/messages/AlertView.h"
#include "ui/offers/ActionViews.h"

namespace scenarios {

using core::settings::EDropContainerType;
using ui::containers::DropContainerView;
using ui::containers::InventoryView;
using ui::offers::AActionView;

// The only thing on the sand is a crate, at the player's right foot.
struct DropContainerPlayableTest : GameplayUtils {
  static constexpr const char* InventoryOneSlotEmpty =
      "DropContainer/DefaultItemsBase_Inventory_One_Slot_Empty";
  static constexpr const char* InventoryFull = "DropContainer/DefaultItemsBase_InventoryFull";
  static constexpr const char* InventoryOneSlotNotFull = "DropContainer/DefaultItemsBase_OneSlotNotFull";
  static constexpr const char* TakeAll = "[DropContainer] Button - TakeAll";
  static constexpr const char* TakeDouble = "[DropContainer] Button - TakeDouble";

  void SubstituteResources() override {
    SubstituteStores();
    SubstituteWorld({});
    MakeTutorialCompleted();
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_adverts);
    Substitutes.AddSubstitute<core::settings::IObjectSpawnSettingsBase>(_spawnSettings);
    Substitutes.AddSubstitute<core::settings::ITileLootSpawn>(_tileLoot);
    Substitutes.AddSubstitute<core::settings::IOasisBase>(_oases);
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
    // The bag starts with 10 slots, and 10 more can be added. Tests that need a tighter limit
    // change the data before Load.
    _inventorySettings.Data = {.StartCapacity = 10, .MaxSlotsForAd = 10, .AddSlotsForCoinsPrice = 20};
    Substitutes.AddSubstitute<core::settings::IInventorySettingsBase>(_inventorySettings);
    _dropContainer.UnlockCoinPrice = 20;
    _dropContainer.Items = Read<Mock::DefaultItemBase>("DropContainer/DropContainerItems").Data;
    Substitutes.AddSubstitute<game::items::IDropContainerService>(_dropContainer);
    // The service is registered by type and not as an object of the fixture, so its position is
    // passed through a static member and is set first.
    Mock::LootSpawnService::Position = {0, 0, 0.3f};
    Substitutes.AddSubstitute<game::world::ILootSpawnService, Mock::LootSpawnService>();
  }

  // Throws unless there is exactly one crate, since a method that returns a reference cannot use
  // the fatal assertions. Some tests call it at the end just for this check, to see that the
  // emptied crate has not vanished.
  ecs::GameEntity& GetDropContainer() {
    auto crates = GameWorld().GetGroup(ecs::GameMatcher::DropContainer());
    if (crates.Count() != 1) throw engine::Error("There are " + std::to_string(crates.Count()) + " crates");
    return *crates.First();
  }
  auto StacksIn(const ecs::GameEntity& container) {
    return GameWorld().GetEntitiesWithInContainer(container.uid().Value);
  }
  // Counts the filled slots in the window, while StacksIn counts the entities behind them.
  // ValidatePanels compares the two.
  int CountLinked() {
    const auto slots = Find<DropContainerView>().GetItems();
    return static_cast<int>(std::ranges::count_if(slots, &ui::containers::LinkableItemSlot::IsBound));
  }
  // Stacks lie in the first slots of the bag, without a gap.
  void ValidateInventory() {
    const auto slots = Find<InventoryView>().GetItems();
    // The number of stacks sets how many slots are looked at: with 3 stacks, slots 0, 1 and 2 must
    // be filled.
    for (int i = 0; i < StacksIn(*GameWorld().inventoryEntity()).Count(); ++i)
      ASSERT_TRUE(slots[i]->IsBound()) << i;
  }

  // Needs a loaded game. The crate must not be empty at this point, or the later comparison of
  // slots and stacks would pass with nothing on either side.
  void InteractWithDropContainer() {
    ASSERT_EQ(GetDropContainer().capacity().Value, 10);
    ASSERT_GT(StacksIn(GetDropContainer()).Count(), 0);
    FakeTouchDown(300);
    FakeTouchLeft(175);
    Press("[InteractView] Button - Interact");
    Wait(1);
  }
  void ValidatePanels() {
    AssertUiViewActive<InventoryView>();
    AssertUiViewActive<DropContainerView>();
    ASSERT_EQ(CountLinked(), StacksIn(GetDropContainer()).Count());
  }
  void OpenUnlocked() {
    Load();
    InteractWithDropContainer();
    ValidatePanels();
  }
  // The lock and the price must both be there beforehand. Interacting then brings up the offer in
  // place of the bag and the crate.
  void InteractWithLocked() {
    ASSERT_TRUE(GetDropContainer().isLocked());
    ASSERT_TRUE(GetDropContainer().hasCoins());
    InteractWithDropContainer();
    AssertUiViewInactive<InventoryView>();
    AssertUiViewInactive<DropContainerView>();
    AssertUiViewActive<AActionView>();
  }
  // Settling the offer removes the lock and the price from the crate and opens both windows
  // without a second interaction.
  void ValidateUnlocked() {
    ASSERT_FALSE(GetDropContainer().isLocked());
    ASSERT_FALSE(GetDropContainer().hasCoins());
    ValidatePanels();
  }
  void CloseDropContainer() {
    Press("[CloseView] Button - Close");
    Wait(1);
    AssertUiViewInactive<DropContainerView>();
  }
  // Opens the offer for more slots and leaves it unused, which shows that it can still be reached
  // and closed at that moment.
  void OpenAndCloseExpandInventory() {
    ExpandContainer<InventoryView>();
    Wait(1);
    AssertUiViewActive<AActionView>();
    Press("[VideoAdOrCoinsView] Button - CloseTopRight");
    Wait(1);
    AssertUiViewInactive<AActionView>();
  }

  Mock::AdEmulatorSettings _adverts;
  Mock::SpawnSettingsBase _spawnSettings = Read<Mock::SpawnSettingsBase>("DropContainer/ObjectSpawnSettings");
  Mock::TileLootSpawnSub _tileLoot;
  Mock::OasisBase _oases;
  Mock::DefaultItemBase _defaultItemBase;
  Mock::InventorySettingsBase _inventorySettings;
  Mock::DropContainer _dropContainer;
};

TEST_F(DropContainerPlayableTest, Open_Unlocked_DropContainer) {
  OpenUnlocked();
}

TEST_F(DropContainerPlayableTest, Open_Locked_DropContainer_For_Ads) {
  _dropContainer.Type = EDropContainerType::Locked;
  Load();
  InteractWithLocked();
  // The balance is taken before the advert, to show that this way of opening costs no coins.
  const int coins = GetCoinsBalance();
  WatchAd();
  ASSERT_EQ(GetCoinsBalance(), coins);
  ValidateUnlocked();
}

TEST_F(DropContainerPlayableTest, Open_Locked_DropContainer_For_Coins) {
  _dropContainer.Type = EDropContainerType::Locked;
  Load();
  AddCoinsForPlayer(100);
  // The price is read first, because the crate no longer carries it once it is unlocked.
  const int price = GetDropContainer().coins().Value;
  InteractWithLocked();
  Press("[ActionForCoins] Button - Take for coins");
  Wait(1);
  ASSERT_EQ(GetCoinsBalance(), 100 - price);
  ValidateUnlocked();
}

// The bag receives the 2 pieces of wood in its first slot, and the 10 coins appear in the balance.
TEST_F(DropContainerPlayableTest, TakeAllItems_DropContainer_Success) {
  OpenUnlocked();
  Press(TakeAll);
  Wait(1);
  ASSERT_EQ(CountLinked(), 0);
  ValidateInventory();
  InventoryHasItem(0, ObjectType::Wood, 2);
  CloseDropContainer();
  ASSERT_EQ(GetCoinsBalance(), 10);
  GetDropContainer();  // it stays
}

// Watching the advert doubles everything, the coins included: 4 pieces of wood and 20 coins,
// against 2 and 10 when taking all.
TEST_F(DropContainerPlayableTest, TakeDoubleItems_DropContainer_Success) {
  OpenUnlocked();
  Press(TakeDouble);
  AssertUiViewActive<ui::ads::LoadAdView>();
  Wait(5);
  ASSERT_EQ(CountLinked(), 0);
  ValidateInventory();
  InventoryHasItem(0, ObjectType::Wood, 4);
  CloseDropContainer();
  ASSERT_EQ(GetCoinsBalance(), 20);
  GetDropContainer();
}

// Nine of ten slots are in use. The coins and one stack leave the crate, which makes two fewer
// there and a full bag of 10 here.
TEST_F(DropContainerPlayableTest, TakeAllItems_DropContainer_MoveOneItem) {
  _defaultItemBase = Read<Mock::DefaultItemBase>(InventoryOneSlotEmpty);
  OpenUnlocked();
  const int before = CountLinked();
  Press(TakeAll);
  Wait(1);
  ASSERT_EQ(CountLinked(), before - 2) << "the coins need no slot, and one stack has found one";
  ASSERT_EQ(StacksIn(*GameWorld().inventoryEntity()).Count(), 10);
  ValidateInventory();
}

// The stacks that found no room stay in the crate, and with only 3 slots to add the player gets an
// alert instead of an offer.
TEST_F(DropContainerPlayableTest, TakeAllItems_DropContainer_CannotExpandInventory_SlotsLimit) {
  _inventorySettings.Data.MaxSlotsForAd = 3;
  _defaultItemBase = Read<Mock::DefaultItemBase>(InventoryOneSlotEmpty);
  OpenUnlocked();
  Press(TakeAll);
  Wait(2);
  ASSERT_GT(StacksIn(GetDropContainer()).Count(), 0);
  AssertUiViewActive<ui::messages::AlertView>();
}

// This starts from the same bag, but with the usual limit of 10 slots to add. One advert is enough
// to make room and to finish the transfer, without pressing the button again.
TEST_F(DropContainerPlayableTest, TakeAllItems_DropContainer_Frictionless_ExpandInventory) {
  _defaultItemBase = Read<Mock::DefaultItemBase>(InventoryOneSlotEmpty);
  OpenUnlocked();
  Press(TakeAll);
  Wait(1);
  WatchAd();
  ASSERT_EQ(StacksIn(GetDropContainer()).Count(), 0);
}

// Two adverts follow each other: the first doubles the single piece of wood, the second adds the
// slot it needs. The limit of 3 is no obstacle when just one slot is missing.
TEST_F(DropContainerPlayableTest, TakeDoubleItems_DropContainer_Inventory_Full_Expand_Success) {
  _inventorySettings.Data.MaxSlotsForAd = 3;
  _defaultItemBase = Read<Mock::DefaultItemBase>(InventoryFull);
  _dropContainer.Items = {{ObjectType::Wood, 1}};
  OpenUnlocked();
  const int slots = Find<InventoryView>().GetInventorySlots();
  Press(TakeDouble);
  AssertUiViewActive<ui::ads::LoadAdView>();
  Wait(5);
  WatchAd();
  AssertUiViewInactive<AActionView>();
  ASSERT_EQ(CountLinked(), 0);
  AssetInventorySlots(slots + 1);
  // Slots count from 0, so the old number of slots is the index of the new one. A bag of 10 would
  // grow to 11, with the wood at index 10.
  InventoryHasItem(slots, ObjectType::Wood, 2);
  GetDropContainer();
}

// Shows that an offer turned down does not block the bag: after the player has dropped something,
// the same button moves the rest without a new offer.
TEST_F(DropContainerPlayableTest, TakeAllItems_DropContainer_MoveOneItem_After_Drop) {
  _defaultItemBase = Read<Mock::DefaultItemBase>(InventoryOneSlotNotFull);
  _inventorySettings.Data.MaxSlotsForAd = 5;
  _dropContainer.Type = EDropContainerType::Locked;
  _dropContainer.Items = {{ObjectType::Plank, 5}, {ObjectType::Ore, 4}};
  Load();
  ecs::GameEntity& bag = *GameWorld().inventoryEntity();
  // The settings gave the bag 10 slots at Load, so the extra one is added to the running game.
  bag.ReplaceCapacity(11);
  // Ten pieces with a limit of ten to a slot are one full slot's worth of wood.
  game::items::CreateAddItemInContainer(Get<ecs::ActionContext>(), {.ObjectType = ObjectType::Wood,
                                                                    .Count = 10,
                                                                    .ContainerUid = bag.uid().Value,
                                                                    .MaxItemCountInSlot = 10});
  InteractWithLocked();
  WatchAd();
  AssertUiViewActive<InventoryView>();
  Press(TakeAll);
  Wait(1);
  AssertUiViewActive<AActionView>();
  // This offer is dismissed by touching the area around it, while OpenAndCloseExpandInventory uses
  // the button in the corner.
  Find<AActionView>().CloseArea->Click();
  Wait(1);
  AssertUiViewInactive<AActionView>();
  OpenAndCloseExpandInventory();

  // Dropping the stack at index 8 makes the room that was missing, so the next attempt must empty
  // the crate without an offer.
  PressInventoryItem(8);
  Press("[InventoryView] Button - Drop");
  Press("[ConfirmationView] Button - Confirm");
  Wait(1);
  OpenAndCloseExpandInventory();
  Press(TakeAll);
  Wait(1);
  AssertUiViewInactive<AActionView>();
  ASSERT_EQ(CountLinked(), 0);
  // The bag was opened together with the crate and must close with it, which brings the player's
  // indicators back.
  CloseDropContainer();
  AssertUiViewInactive<InventoryView>();
  AssertUiViewActive<ui::hud::VitalParametersView>();
}

}  // namespace scenarios
