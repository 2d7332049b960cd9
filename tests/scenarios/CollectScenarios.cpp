/*
 * Plays through picking up loot and harvesting, with and without room or a tool, including the
 * hints that offer help for an advert. A substitute for the loot service puts a single object at a
 * fixed place, so that a walk of known length brings the player to it. Tests then press Interact,
 * wait for the log line on the screen and look into the inventory. Items and positions that differ
 * from the fixture's must be set before Load.
 */
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/InventorySettingsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/TileLootSpawnScriptable.h"
#include "core/settings/ToolForHarvestBase.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/game/ObjectType.h"
#include "framework/GameplayUtils.h"
#include "framework/MockServices.h"
#include "ui/ads/LoadAdView.h"
#include "ui/containers/InventoryView.h"
#include "ui/hud/MoveView.h"
#include "ui/hud/TouchpadView.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/log/LogWithShadow.h"
#include "ui/messages/HintView.h"

namespace scenarios {

// The only thing on the sand is a stone, 2 m before the player.
struct GameCollectPlayableTest : GameplayUtils {
  void SubstituteResources() override {
    SubstituteStores();
    SubstituteWorld({});
    MakeTutorialCompleted();
    Substitutes.AddSubstitute<core::settings::IObjectSpawnSettingsBase>(_spawnSettings);
    Substitutes.AddSubstitute<core::settings::ITileLootSpawn>(_tileLoot);
    Substitutes.AddSubstitute<core::settings::IOasisBase>(_oases);
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_adverts);
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemsBase);
    // With a start of 10 slots, the first one gained has the index 10, which the test of the hint
    // relies on.
    _inventorySettings.Data = {.StartCapacity = 10, .MaxSlotsForAd = 5, .AddSlotsForCoinsPrice = 20};
    Substitutes.AddSubstitute<core::settings::IInventorySettingsBase>(_inventorySettings);
    // The position is static and outlives a test, and both fixtures here use it, so each sets its
    // own value again.
    Mock::LootSpawnService::Position = {0, 0, 2};
    Substitutes.AddSubstitute<game::world::ILootSpawnService, Mock::LootSpawnService>();
  }

  void GameHudWindow() {
    AssertUiViewActive<ui::hud::TouchpadView>();
    AssertUiViewActive<ui::hud::MoveView>();
  }
  void AimAtStone() {
    FakeTouchDown(300);
    Wait(1);
    AssertUiViewActive<ui::hud::InteractView>();
  }
  // The log line appears when the stone is taken and also when there is no room for it. It only
  // shows that the press was handled; the result has to be checked separately.
  void InteractAndReadLog() {
    Press("[InteractView] Button - Interact");
    WaitFor(ObjectAppeared<ui::log::LogWithShadow>(World()));
    Wait(1);
  }
  void Collect(int checkSlotIndex) {
    InteractAndReadLog();
    Press("[InteractView] Button - Inventory");
    InventoryHasItem(checkSlotIndex, ObjectType::Stone, 1);
    Press("[CloseView] Button - Close");
    AssertUiViewInactive<ui::containers::InventoryView>();
    GameHudWindow();
  }
  // Ends with the stone still on the sand and the view of the game open, which is where the tests
  // of the hint go on. The full inventory must be read in before Load.
  void CollectWithoutPlace() {
    _defaultItemsBase = Read<Mock::DefaultItemBase>("Collect/DefaultItemsBase_InventoryFull");
    Load();
    GameHudWindow();
    AimAtStone();
    InteractAndReadLog();
    AssertEntityMatch({"Stone on the sand",
                       [](const ecs::GameEntity& thing) {
                         return thing.isOnGround() && thing.hasObjectType() &&
                                thing.objectType().Value == ObjectType::Stone;
                       },
                       {}});
    GameHudWindow();
  }
  void AssetInventoryEntityCapacity(int expectedSlotCount) {
    ASSERT_EQ(GameWorld().inventoryEntity()->capacity().Value, expectedSlotCount);
  }
  // The view can still be found when the hint is hidden, so its alpha tells the two apart: 1 is
  // shown, 0 is hidden.
  float HintAlpha() { return Find<ui::messages::HintView>().Canvas->Alpha; }

  Mock::SpawnSettingsBase _spawnSettings = Read<Mock::SpawnSettingsBase>("Collect/ObjectSpawnSettings");
  Mock::TileLootSpawnSub _tileLoot;
  Mock::OasisBase _oases;
  Mock::AdEmulatorSettings _adverts;
  Mock::DefaultItemBase _defaultItemsBase;
  Mock::InventorySettingsBase _inventorySettings;
};

TEST_F(GameCollectPlayableTest, Gameplay_Collect_Loot) {
  Load();
  GameHudWindow();
  AimAtStone();
  Collect(0);
}

TEST_F(GameCollectPlayableTest, WhatIsOutOfReachDoesNotGlow) {
  // The stone lies at 3.8 instead of 2. The 60 rounds of 10 add up to a touch of 600, twice what
  // AimAtStone uses, and the check in each round catches even a brief glow.
  Mock::LootSpawnService::Position = {0, 0, 3.8f};
  Load();
  for (int i = 0; i < 60; ++i) {
    ASSERT_FALSE(GameWorld().hasInteractInfo() && GameWorld().interactInfo().Value);
    FakeTouchDown(10);
  }
  // The loop checks before each step, so this also covers the state after the last one.
  ASSERT_TRUE(GameWorld().GetGroup(ecs::GameMatcher::NearbyPlayer()).IsEmpty());
}

TEST_F(GameCollectPlayableTest, Gameplay_Collect_Loot_No_Place_Fail) {
  CollectWithoutPlace();
}

TEST_F(GameCollectPlayableTest, Gameplay_Collect_Loot_ExpandInventory_Via_Hint) {
  CollectWithoutPlace();
  ASSERT_EQ(HintAlpha(), 1);
  AssetInventoryEntityCapacity(10);
  Press("[HintView] Button - Accept");
  Wait(1);
  ASSERT_EQ(HintAlpha(), 0);
  AssertUiViewActive<ui::ads::LoadAdView>();
  Wait(3);
  // The advert has added one slot, from 10 to 11. The stone is still on the sand, so it can now be
  // collected into the new slot, index 10.
  AssetInventoryEntityCapacity(11);
  Wait(1);
  Collect(10);
}

TEST_F(GameCollectPlayableTest, Gameplay_Collect_Loot_Do_Not_Use_Hint) {
  CollectWithoutPlace();
  ASSERT_EQ(HintAlpha(), 1);
  // Nobody presses anything here: the hint has to vanish by itself within this time.
  Wait(6);
  ASSERT_EQ(HintAlpha(), 0);
}

// The only thing on the sand is a boulder, 3 m before the player. A pickaxe breaks with its first swing.
struct GameHarvestPlayableTest : GameplayUtils {
  void SubstituteResources() override {
    SubstituteStores();
    SubstituteWorld({});
    MakeTutorialCompleted();
    Substitutes.AddSubstitute<core::settings::IObjectSpawnSettingsBase>(_spawnSettings);
    Substitutes.AddSubstitute<core::settings::ITileLootSpawn>(_tileLoot);
    Substitutes.AddSubstitute<core::settings::IOasisBase>(_oases);
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_adverts);
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
    Substitutes.AddSubstitute<core::settings::IToolForHarvestBase>(_tools);
    Substitutes.AddSubstitute<core::settings::IObjectsSettingBase>(_objects);
    Mock::LootSpawnService::Position = {0, 0, 3};
    Substitutes.AddSubstitute<game::world::ILootSpawnService, Mock::LootSpawnService>();
  }

  // The pickaxes lie in two slots, so one can break while the other remains. The inventory is
  // closed again because the next step presses a button of the view behind it.
  void LoadWithTwoPickaxes() {
    _defaultItemBase = Read<Mock::DefaultItemBase>("Harvest/DefaultItemsBase");
    Load();
    AimAtBoulder();
    Press("[InteractView] Button - Inventory");
    InventoryHasItem(0, ObjectType::Pickaxe, 1);
    InventoryHasItem(1, ObjectType::Pickaxe, 1);
    CloseInventory();
  }
  void AimAtBoulder() {
    FakeTouchDown(250);
    Wait(1);
  }
  void CloseInventory() {
    Press("[CloseView] Button - Close");
    AssertUiViewInactive<ui::containers::InventoryView>();
    Wait(1);
  }
  // The log line comes first, and the further wait gives the items time to reach the inventory
  // before a test looks there.
  void Harvest() {
    Press("[InteractView] Button - Interact");
    WaitFor(ObjectAppeared<ui::log::LogWithShadow>(World()));
    Wait(2);
  }

  Mock::SpawnSettingsBase _spawnSettings = Read<Mock::SpawnSettingsBase>("Harvest/ObjectSpawnSettings");
  Mock::TileLootSpawnSub _tileLoot;
  Mock::OasisBase _oases;
  Mock::AdEmulatorSettings _adverts;
  Mock::DefaultItemBase _defaultItemBase;
  core::settings::ToolForHarvestBase _tools =
      Read<core::settings::ToolForHarvestBase>("Harvest/ToolForHarvestBase");
  core::settings::ObjectsSettingBase _objects =
      Read<core::settings::ObjectsSettingBase>("Harvest/ObjectsSettingBase");
};

// The first slot is checked before and after: without a tool the attempt is handled and logged,
// but yields nothing.
TEST_F(GameHarvestPlayableTest, Gameplay_Harvest_NoTool) {
  Load();
  AimAtBoulder();
  Press("[InteractView] Button - Inventory");
  InventoryCellIsEmpty(0);
  CloseInventory();
  Harvest();
  Press("[InteractView] Button - Inventory");
  InventoryCellIsEmpty(0);
}

TEST_F(GameHarvestPlayableTest, Gameplay_Harvest_Resource) {
  LoadWithTwoPickaxes();
  Harvest();
  Press("[InteractView] Button - Inventory");
  InventoryHasItem(1, ObjectType::Pickaxe, 1);
  // Flint is expected in slot 2 because the two pickaxes filled slots 0 and 1 when the harvest
  // began.
  InventoryHasItem(2, ObjectType::Flint, 1);
  CloseInventory();
}

TEST_F(GameHarvestPlayableTest, Gameplay_Harvest_Resource_ToolEntityDestroyed_EquipNewOne) {
  LoadWithTwoPickaxes();
  Harvest();
  Press("[InteractView] Button - Inventory");
  InventoryHasItem(1, ObjectType::Pickaxe, 1);
  InventoryHasItem(2, ObjectType::Flint, 1);
  CloseInventory();
  // No step in between takes up a tool, so the second pickaxe must be equipped by itself once the
  // first has broken.
  Harvest();
  Press("[InteractView] Button - Inventory");
  // The second flint joins the first in slot 2, although slots before it have become free.
  InventoryHasItem(2, ObjectType::Flint, 2);
  InventoryCellIsEmpty(0);
  InventoryCellIsEmpty(1);
  // Empty cells alone would not show a broken tool whose entity was left in the world.
  ASSERT_EQ(GameWorld().GetGroup(ecs::GameMatcher::Tool()).Count(), 0);
  CloseInventory();
}

TEST_F(GameHarvestPlayableTest, Gameplay_Harvest_Resource_No_Tool_Build_Via_Hint) {
  Load();
  AimAtBoulder();
  Harvest();
  ASSERT_EQ(Find<ui::messages::HintView>().Canvas->Alpha, 1);
  Press("[HintView] Button - Accept");
  AssertUiViewActive<ui::ads::LoadAdView>();
  Wait(5);
  // The player has not moved since the hint, so the boulder is still in reach and the new tool
  // must work without being equipped by hand.
  Press("[InteractView] Button - Interact");
  Wait(2);
  Press("[InteractView] Button - Inventory");
  // Flint in slot 1 and not in slot 0, which was empty in the test without a tool, fits a tool
  // that took the first slot before the harvest.
  InventoryHasItem(1, ObjectType::Flint, 1);
}

}  // namespace scenarios
