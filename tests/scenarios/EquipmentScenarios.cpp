/*
 * Plays through wearing items, from a click in the inventory to a weapon that breaks and is
 * replaced. The fixture supplies the items and settings, and its PutOn works only while the
 * equipment view is open, so each scenario loads and opens the inventory first. Cells in the
 * checks count from 0, with the rifle in equipment cell 0 and the hat in cell 1.
 */
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/SteadySettings.h"
#include "framework/GameplayUtils.h"
#include "ui/ads/LoadAdView.h"
#include "ui/containers/EquipmentView.h"
#include "ui/messages/HintView.h"

namespace scenarios {

// The player has two rifles, each good for one shot, and two hats.
struct EquipmentPlayableTest : GameplayUtils {
  void SubstituteResources() override {
    SubstituteStores();
    SubstituteWorld({});
    MakeTutorialCompleted();
    _defaultItemBase.Data = {{ObjectType::Rifle, 2}, {ObjectType::Hat, 2}};
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
    for (core::settings::ObjectSettingVo& object : _objects.Data.ObjectSettings) {
      if (object.Type == ObjectType::Rifle) object.Durability = 1;
      // A stack limit above 1 lets both rifles share cell 0, which the checks for a count of 2
      // rely on.
      if (object.Type == ObjectType::Rifle || object.Type == ObjectType::Hat) object.MaxItemCountInSlot = 10;
    }
    Substitutes.AddSubstitute<core::settings::IObjectsSettingBase>(_objects);
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_adverts);
  }

  void PutOn(ObjectType type) {
    AssertUiViewActive<ui::containers::EquipmentView>();
    PressInventoryItem(type);
    Wait(1);
    Press("[InventoryView] Button - PutOn");
    Wait(1);
  }

  Mock::DefaultItemBase _defaultItemBase;
  core::settings::ObjectsSettingBase _objects =
      core::settings::SteadySettings().Get<core::settings::ObjectsSettingBase>();
  Mock::AdEmulatorSettings _adverts;
};

TEST_F(EquipmentPlayableTest, Equip_UnEquip_Item) {
  Load();
  OpenInventory();
  InventoryHasItem(0, ObjectType::Rifle, 2);
  InventoryHasItem(1, ObjectType::Hat, 2);
  PutOn(ObjectType::Rifle);
  EquipmentHasItem(0, ObjectType::Rifle);
  InventoryHasItem(0, ObjectType::Rifle, 1);
  PutOn(ObjectType::Hat);
  EquipmentHasItem(1, ObjectType::Hat);
  InventoryHasItem(1, ObjectType::Hat, 1);
}

TEST_F(EquipmentPlayableTest, EquipWeapon_ShootAndDestroy_Then_Equip_New_Weapon) {
  Load();
  OpenInventory();
  InventoryHasItem(0, ObjectType::Rifle, 2);
  PutOn(ObjectType::Rifle);
  EquipmentHasItem(0, ObjectType::Rifle);
  Close();
  Interact();
  Wait(1);
  OpenInventory();
  Wait(1);
  // Nobody pressed PutOn again: the shot broke the worn rifle and the spare left cell 0 to take
  // its place.
  InventoryCellIsEmpty(0);
  EquipmentHasItem(0, ObjectType::Rifle);
}

TEST_F(EquipmentPlayableTest, Gameplay_EquipNewWeapon_When_Destroyed_Via_Hint) {
  // With one rifle there is no spare, so the shot leads to the hint instead of a silent swap.
  _defaultItemBase.Data = {{ObjectType::Rifle, 1}};
  Load();
  OpenInventory();
  InventoryHasItem(0, ObjectType::Rifle, 1);
  PutOn(ObjectType::Rifle);
  EquipmentHasItem(0, ObjectType::Rifle);
  Close();
  Interact();
  Wait(2);
  ASSERT_EQ(Find<ui::messages::HintView>().Canvas->Alpha, 1);
  Press("[HintView] Button - Accept");
  AssertUiViewActive<ui::ads::LoadAdView>();
  Wait(4);
  OpenInventory();
  EquipmentHasItem(0, ObjectType::Rifle);
}

}  // namespace scenarios
