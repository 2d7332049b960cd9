/*
 * Plays through making things and putting them into the world. The first fixture crafts from
 * chosen items and receipts, including the offers to fill a gap for coins or an ad; the second
 * places floors and buys another when none is left; the third moves a bonfire that already stands.
 * Results are read partly from the views and partly from the game's entities, which tell a placed
 * or worn item from one in the inventory. Settings have to be chosen before loading, while coins
 * and changes to the scene come after it.
 */
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/ReceiptsBase.h"
#include "core/settings/SteadySettings.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Place.h"
#include "framework/GameplayUtils.h"
#include "game/world/map/MapGroundView.h"
#include "ui/crafting/FrictionlessCraftView.h"
#include "ui/hud/indicators/CoinsView.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/placement/PlacementView.h"

namespace scenarios {

using ui::crafting::FrictionlessCraftView;
using ui::placement::PlacementView;

// The player crafts with his own hands. A stack may hold 10 floors.
struct GameplayBuildFurnitureTest : GameplayUtils {
  static constexpr const char* DefaultItemsBase = "BuildFurniture/DefaultItemsBase";
  static constexpr const char* DefaultItemsBaseInventoryFullPath =
      "BuildFurniture/DefaultItemsBase_InventoryFull";
  static constexpr const char* LackingItemsReceiptsBasePath = "BuildFurniture/LackingItemsReceiptsBase";

  void SubstituteResources() override {
    SubstituteStores();
    MakeTutorialCompleted();
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
    Substitutes.AddSubstitute<core::settings::IReceiptsBase>(_receiptsBase);
    // The ad scenario expects 4 floors in one cell, so the stack limit must allow that many.
    for (core::settings::ObjectSettingVo& object : _objects.Data.ObjectSettings)
      if (object.Type == ObjectType::WoodenFloor) object.MaxItemCountInSlot = 10;
    Substitutes.AddSubstitute<core::settings::IObjectsSettingBase>(_objects);
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_adverts);
  }

  // Needs the craft view to be open. The waits let the chosen receipt and then the finished
  // product show up.
  void Craft(ObjectType product) {
    PressOnReceipt(product);
    Wait(1);
    Press("[CraftStartView] - ButtonStart");
    Wait(1);
  }
  // Stops at the offer, with nothing paid yet, so that the two scenarios using it can differ in
  // how they pay. The items and receipts are replaced before Load, but the coins can only be given
  // to a player who is in the game.
  void CraftFloorWithLackingItems() {
    _defaultItemBase.Data = {{ObjectType::Plank, 2}, {ObjectType::Gasoline, 1}};
    _receiptsBase = Read<Mock::ReceiptsBase>(LackingItemsReceiptsBasePath);
    Load();
    AddCoinsForPlayer(100);
    OpenCraft();
    Wait(2);
    Craft(ObjectType::WoodenFloor);
    AssertUiViewActive<FrictionlessCraftView>();
    ASSERT_EQ(Find<FrictionlessCraftView>().LackingItems.Count(), 3);
    ASSERT_EQ(Find<FrictionlessCraftView>().TextCoinsCount->Text(), "24");
    AssertUiViewActive<ui::hud::CoinsView>();
  }
  void AssertOnlyEquipped(ObjectType type) {
    auto equipped = GameWorld().GetEntitiesWithInContainer(GameWorld().equipmentEntity()->uid().Value);
    // Exactly one item must be worn. The check also ends the helper when there is none, before
    // First is dereferenced.
    ASSERT_EQ(equipped.Count(), 1);
    ASSERT_EQ(equipped.First()->objectType().Value, type);
  }

  Mock::DefaultItemBase _defaultItemBase;
  Mock::ReceiptsBase _receiptsBase = Read<Mock::ReceiptsBase>("BuildFurniture/ReceiptsBase");
  core::settings::ObjectsSettingBase _objects =
      core::settings::SteadySettings().Get<core::settings::ObjectsSettingBase>();
  Mock::AdEmulatorSettings _adverts;
};

TEST_F(GameplayBuildFurnitureTest, BuildFurniture_Test) {
  _defaultItemBase = Read<Mock::DefaultItemBase>(DefaultItemsBase);
  Load();
  OpenCraft();
  Wait(1);
  InventoryHasItem(0, ObjectType::Plank, 10);
  Craft(ObjectType::WoodenFloor);
  InventoryHasItem(1, ObjectType::WoodenFloor, 1);
}

TEST_F(GameplayBuildFurnitureTest, BuildArmor_Test) {
  _defaultItemBase = Read<Mock::DefaultItemBase>(DefaultItemsBaseInventoryFullPath);
  Load();
  OpenCraft();
  Wait(1);
  Craft(ObjectType::Hat);
  Close();
  Wait(1);
  OpenInventory();
  Wait(1);
  // The hat is put on as soon as it is made: it is found in equipment cell 1 with no press on
  // PutOn.
  EquipmentHasItem(1, ObjectType::Hat);
}

TEST_F(GameplayBuildFurnitureTest, BuildFurniture_Frictionless_Coins) {
  CraftFloorWithLackingItems();
  // Taken after the offer has opened and before the payment, so the difference is the price alone,
  // 24.
  const int coins = GetCoinsBalance();
  Press("[FrictionlessCraftView] Button - AddResourcesForCoins");
  AssertUiViewInactive<FrictionlessCraftView>();
  Wait(2);
  ASSERT_EQ(GetCoinsBalance(), coins - 24);
  // The floor goes to cell 2, behind the plank and gasoline stacks in cells 0 and 1.
  InventoryHasItem(2, ObjectType::WoodenFloor, 1);
}

TEST_F(GameplayBuildFurnitureTest, BuildFurniture_Frictionless_Ad) {
  CraftFloorWithLackingItems();
  const int coins = GetCoinsBalance();
  Press("[FrictionlessCraftView] Button - AddResourcesForAd");
  Wait(1);
  AssertUiViewInactive<FrictionlessCraftView>();
  Wait(5);
  ASSERT_EQ(GetCoinsBalance(), coins);
  // The ad leaves the coins alone, but both starting stacks are used up and 4 floors are made,
  // where paying coins gave 1.
  InventoryCellIsEmpty(0);
  InventoryCellIsEmpty(1);
  InventoryHasItem(2, ObjectType::WoodenFloor, 4);
}

TEST_F(GameplayBuildFurnitureTest, BuildFurniture_FullInventory) {
  _defaultItemBase = Read<Mock::DefaultItemBase>(DefaultItemsBaseInventoryFullPath);
  Load();
  OpenCraft();
  Wait(1);
  Craft(ObjectType::WoodenFloor);
  // No room is left for the product, so an ad comes first. The floor then lands in cell 10, the
  // eleventh counting from 0.
  WatchAd();
  InventoryHasItem(10, ObjectType::WoodenFloor, 1);
}

TEST_F(GameplayBuildFurnitureTest, BuildWeapon_And_Equip) {
  _defaultItemBase.Data = {{ObjectType::Plank, 10}, {ObjectType::Rifle, 1}};
  Load();
  OpenCraft();
  Craft(ObjectType::Revolver);
  Wait(1);
  // The rifle was only carried, so the new revolver goes straight into the free hand and the rifle
  // stays in cell 1.
  AssertOnlyEquipped(ObjectType::Revolver);
  InventoryHasItem(1, ObjectType::Rifle, 1);
}

TEST_F(GameplayBuildFurnitureTest, BuildWeapon_AnyWeaponEquipped) {
  _defaultItemBase.Data = {{ObjectType::Plank, 10}, {ObjectType::Rifle, 1}};
  Load();
  OpenCraft();
  PressInventoryItem(1);
  Wait(1);
  Press("[InventoryView] Button - PutOn");
  Wait(1);
  // Shows that the rifle has really left the cell where the revolver is expected next.
  InventoryCellIsEmpty(1);
  AssertOnlyEquipped(ObjectType::Rifle);
  Craft(ObjectType::Revolver);
  // The hand is taken this time, so the revolver goes to the inventory and the rifle stays worn.
  InventoryHasItem(1, ObjectType::Revolver, 1);
  AssertOnlyEquipped(ObjectType::Rifle);
}

// The player stands on a floor and has another one. There is no ground below.
struct GameplayPlacementItemPlayableTest : GameplayUtils {
  void SubstituteResources() override {
    SubstituteStores();
    SubstituteWorld({{ObjectType::WoodenFloor, {0, 0, 0}}});
    MakeTutorialCompleted();
    _defaultItemBase.Data = {{ObjectType::WoodenFloor, 1}};
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
  }

  void BeginPlacement() {
    Load();
    // The ground can be found only once the game is loaded. With it hidden, the floors are all
    // that is left to build on.
    Find<game::world::MapGroundView>().Owner().SetActive(false);
    AddCoinsForPlayer(100);
    Press("[InteractView] Button - Inventory");
    Wait(1);
    PressInventoryItem(0);
    Press("[InventoryView] Button - Placement");
    AssertUiViewActive<PlacementView>();
    Wait(1);
  }
  void PlaceItem() {
    Press("[PlacementView] Button - Interact");
    Wait(1);
  }
  // Waits for an exact number of floors in the world. The empty third part means that nothing more
  // is asked of each one.
  void HasWoodenFloors(int count) {
    AssertEntityMatch({"Has WoodenFloor",
                       [](const ecs::GameEntity& entity) {
                         // Having a place is what sets a laid floor apart from one in the
                         // inventory. The type is read only after it is known to be there.
                         return entity.hasPlace() && entity.hasObjectType() &&
                                entity.objectType().Value == ObjectType::WoodenFloor;
                       },
                       {},
                       count});
  }

  Mock::DefaultItemBase _defaultItemBase;
};

TEST_F(GameplayPlacementItemPlayableTest, PlacementItem_Test) {
  BeginPlacement();
  FakeTouchDown(400);
  PlaceItem();
  // One floor from the start and one just placed. The view stays open for the next.
  HasWoodenFloors(2);
  AssertUiViewActive<PlacementView>();
  FakeTouchUp(230);
  Wait(1);
  PlaceItem();  // he has none left, and buys one
  Press("[FrictionlessCraftView] Button - AddResourcesForCoins");
  Wait(1);
  // The bought floor is placed by the purchase itself, with no further press on Interact: 1 + 1 +
  // 1 = 3.
  HasWoodenFloors(3);
  AssertUiViewActive<PlacementView>();
}

TEST_F(GameplayPlacementItemPlayableTest, PlacementItem_Test_Fail_WrongPlace) {
  BeginPlacement();
  FakeTouchDown(300);
  PlaceItem();
  // Counted after the first press, so that whatever it placed is included and only the second
  // press is judged. The group holds everything with a place, not floors alone.
  const int floors = GameWorld().GetGroup(ecs::GameMatcher::Place()).Count();
  FakeTouchLeft(100);
  PlaceItem();
  ASSERT_EQ(GameWorld().GetGroup(ecs::GameMatcher::Place()).Count(), floors);
  AssertUiViewInactive<FrictionlessCraftView>();  // which offers another floor for a place where one may
                                                  // stand
  AssertUiViewActive<PlacementView>();
}

// A bonfire burns at the player's feet, on the first of four floors.
struct GameplayMoveFurnitureTest : GameplayUtils {
  void SubstituteResources() override {
    SubstituteStores();
    const ObjectType floor = ObjectType::WoodenFloor;
    // Places are 2 apart along the floor, and the bonfire stands 1 above the first one.
    SubstituteWorld({{floor, {0, 0, 0}},
                     {floor, {0, 0, 2}},
                     {floor, {2, 0, 0}},
                     {floor, {2, 0, 2}},
                     {ObjectType::Bonfire, {0, 1, 0}}});
    MakeTutorialCompleted();
    _defaultItemBase.Data = {{floor, 1}};
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
  }
  // Picks the bonfire out by type and compares its whole place, height included.
  void BonfireStandsAt(ecs::ConstructionPlace place) {
    AssertEntityMatch({"Bonfire",
                       [](const ecs::GameEntity& entity) {
                         return entity.isFurniture() && entity.objectType().Value == ObjectType::Bonfire;
                       },
                       [place](const ecs::GameEntity& bonfire) { return bonfire.place().Value == place; }});
  }

  Mock::DefaultItemBase _defaultItemBase;
};

TEST_F(GameplayMoveFurnitureTest, MoveItemToAnotherPlace_Test) {
  Load();
  Find<game::world::MapGroundView>().Owner().SetActive(false);
  BonfireStandsAt({0, 1, 0});
  // The bonfire is at the player's feet, so he must look far down before the button to edit its
  // place can be pressed.
  FakeTouchDown(700);
  Wait(1);
  Press("[InteractView] Button - Edit place");
  Wait(1);
  Press("[InteractView] Button - Interact");
  Wait(1);
  // Looking up again by 300 moves the aim from the first floor to the next one along Z.
  FakeTouchUp(300);
  Wait(1);
  AssertUiViewActive<PlacementView>();
  Press("[PlacementView] Button - Interact");
  Wait(1);
  // Moving ends the placement, whereas placing new floors keeps the view open.
  AssertUiViewInactive<PlacementView>();
  AssertUiViewActive<ui::hud::InteractView>();
  // Only Z has changed, from 0 to 2; the height of 1 puts the bonfire on top of the floor at 0, 0,
  // 2.
  BonfireStandsAt({0, 1, 2});
}

}  // namespace scenarios
