/*
 * Plays through the balloon's burner: filling its slots, burning the fuel in flight, landing when
 * it runs out, and opening locked slots for an ad or for coins. The helpers form a route and
 * depend on where the previous one left the player: load, walk to the burner, add fuel, take off,
 * look at the burner again, land. Scenarios change the default items and the balloon settings
 * before they load the game. Amounts of fuel and waiting times belong together, so a change to one
 * usually calls for a change to the other.
 */
#include "core/settings/BalloonSettingBase.h"
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/SteadySettings.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/action/CompleteUnlockFuelSlot.h"
#include "ecs/model/game/Fuel.h"
#include "framework/GameplayUtils.h"
#include "game/items/fuel/EcsFuelUtils.h"
#include "ui/ads/LoadAdView.h"
#include "ui/fuel/FuelBurnerView.h"
#include "ui/hud/indicators/BalloonFuelIndicatorView.h"
#include "ui/messages/AlertView.h"
#include "ui/messages/HintView.h"
#include "ui/offers/ActionViews.h"

namespace scenarios {

using ui::fuel::FuelBurnerView;

// The player begins on the deck, beside the burner. It has four slots, of which the first is open.
struct BalloonFuelBurnerPlayableTest : GameplayUtils {
  // Pressed directly where an ad is to follow; PressAddFuel also waits a second for the slots to
  // fill.
  static constexpr const char* AddFuel = "[FuelBurnerView] Button - AddFuel";

  void SubstituteResources() override {
    SubstituteStores();
    SubstituteMap();
    MakeTutorialCompleted();
    _defaultItemBase.Data = {{ObjectType::Plank, 10}};
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_adverts);
    Substitutes.AddSubstitute<core::settings::IBalloonSettingBase>(_balloonSettingBase);
    // Fixed values per item, from which the scenarios' waiting times and the order of the slots
    // follow. A bonfire gives 0 and so never takes a slot.
    const std::map<ObjectType, float> fuel = {{ObjectType::Gasoline, 10.0f},
                                              {ObjectType::Fiber, 5.0f},
                                              {ObjectType::Coal, 3.0f},
                                              {ObjectType::Plank, 2.0f},
                                              {ObjectType::Bonfire, 0.0f}};
    for (core::settings::ObjectSettingVo& object : _objects.Data.ObjectSettings)
      if (fuel.contains(object.Type)) object.FuelPerOne = fuel.at(object.Type);
    Substitutes.AddSubstitute<core::settings::IObjectsSettingBase>(_objects);
  }

  ecs::GameEntity& Balloon() { return *GameWorld().balloonEntity(); }
  void LoadWithoutFuel() {
    Load();
    // The balloon exists only after loading, so its tank is emptied here rather than through the
    // settings.
    Balloon().ReplaceFuel(0);
  }
  // Opens a slot without the offer views, by creating the action that would complete an unlock.
  // The result of the search is dereferenced, so a locked slot must be left: with four slots and
  // one open, that makes three calls at most. The wait gives the game time to handle the action.
  void UnlockFirstLockedSlot() {
    Get<ecs::ActionContext>().CreateEntity().AddCompleteUnlockFuelSlot(
        game::items::GetFirstLockedFuelSlot(GameWorld(), Balloon().uid().Value)->uid().Value,
        ecs::CompleteActionSourceType::Ads);
    Wait(0.5f);
  }

  void GoToFuelBurner() {
    FakeMoveBackward();
    Wait(0.3f);
    FakeMoveStop();
    FakeTouchDown(350);
    Wait(1);
    Interact();
    Wait(1);
    AssertUiViewActive<FuelBurnerView>();
  }
  // Expects only slot 0 to be open. After UnlockFirstLockedSlot use GoToFuelBurner, which makes no
  // claim about the slots.
  void OpenFuelBurner() {
    GoToFuelBurner();
    ASSERT_EQ(Find<FuelBurnerView>().FuelSlotItems.Count(), 4);
    for (int slot = 0; slot < 4; ++slot) AssertFuelSlot(slot, slot == 0);
  }
  void PressAddFuel() {
    Press(AddFuel);
    Wait(1);
  }
  // From before the open burner.
  void CloseAndTakeOff() {
    Close();
    Wait(0.5f);
    FakeTouchLeft(200);
    FakeTouchUp(100);
    Wait(0.5f);
    Interact();
  }
  // Undoes the two turns of CloseAndTakeOff, 200 to the left and 100 up, so that the player faces
  // the burner again. The seconds must outlast the fuel, because the tank has to read 0 at the
  // end.
  void LookAtFuelBurnerInFlight(float seconds) {
    FakeTouchRight(200);
    FakeTouchDown(100);
    Wait(0.5f);
    ASSERT_TRUE(Get<ecs::MatchContext>().isPlayerFly());
    Interact();
    Wait(seconds);
    ASSERT_EQ(Find<FuelBurnerView>().Fuel->Text(), "0/100");
  }
  // The burner is closed first, then the balloon gets 7 seconds to come down with an empty tank.
  void ValidateLanding() {
    Close();
    Wait(7);
    ASSERT_FALSE(Balloon().isInProcessing());
    ASSERT_FALSE(Get<ecs::MatchContext>().isPlayerFly());
    ASSERT_EQ(Balloon().fuel().Value, 0);
  }
  const ui::fuel::LinkableFuelSlotView& Slot(int index) {
    return *Find<FuelBurnerView>().FuelSlotItems.GetItems().at(index);
  }

  Mock::DefaultItemBase _defaultItemBase;
  Mock::AdEmulatorSettings _adverts;
  Mock::BalloonSettingsBase _balloonSettingBase =
      Read<Mock::BalloonSettingsBase>("BalloonFuelBurner/BalloonSettingBase");
  core::settings::ObjectsSettingBase _objects =
      core::settings::SteadySettings().Get<core::settings::ObjectsSettingBase>();
};

TEST_F(BalloonFuelBurnerPlayableTest, BalloonFuelBurner_AddItemsAsFuel) {
  LoadWithoutFuel();
  OpenFuelBurner();
  PressAddFuel();
  AssertFuelSlot(0, true, ObjectType::Plank);
}

TEST_F(BalloonFuelBurnerPlayableTest, BalloonFuelBurner_ConsumeFuel) {
  _defaultItemBase.Data = {{ObjectType::Plank, 2}};
  // One unit of fuel lasts a second, so 2 planks of 2 units burn for 4 seconds, well within the 10
  // that the player watches.
  _balloonSettingBase.Data.SecondsFromOneFuel = 1;
  LoadWithoutFuel();
  OpenFuelBurner();
  PressAddFuel();
  AssertFuelSlot(0, true, ObjectType::Plank);
  CloseAndTakeOff();
  LookAtFuelBurnerInFlight(10);
  AssertFuelSlot(0, true);
  ValidateLanding();
}

TEST_F(BalloonFuelBurnerPlayableTest, BalloonFuelBurner_ConsumeFuel_Add_Two_Items) {
  _defaultItemBase.Data = {{ObjectType::Plank, 3}, {ObjectType::Gasoline, 1}};
  _balloonSettingBase.Data.SecondsFromOneFuel = 1;
  LoadWithoutFuel();
  UnlockFirstLockedSlot();
  GoToFuelBurner();
  for (int slot = 0; slot < 4; ++slot) AssertFuelSlot(slot, slot < 2);
  PressAddFuel();
  // The slots are filled by the fuel in a whole stack, not by the order of the items: gasoline
  // gives 1 x 10, the planks 3 x 2 = 6.
  AssertFuelSlot(0, true, ObjectType::Gasoline);
  AssertFuelSlot(1, true, ObjectType::Plank);
  CloseAndTakeOff();
  // 10 + 6 units last 16 seconds, so 17 are enough to see both slots empty.
  LookAtFuelBurnerInFlight(17);
  AssertFuelSlot(0, true);
  AssertFuelSlot(1, true);
  ValidateLanding();
}

TEST_F(BalloonFuelBurnerPlayableTest, BalloonFuelBurner_AddFuel_AddHalfOfMaxFuel) {
  _defaultItemBase.Data = {{ObjectType::Plank, 3},
                           {ObjectType::Gasoline, 1},
                           {ObjectType::Coal, 3},
                           {ObjectType::Fiber, 5},
                           {ObjectType::Bonfire, 1}};
  LoadWithoutFuel();
  for (int i = 0; i < 3; ++i) UnlockFirstLockedSlot();
  GoToFuelBurner();
  PressAddFuel();
  // Stacks in falling order of fuel: fiber 5 x 5 = 25, gasoline 10, coal 3 x 3 = 9, planks 3 x 2 =
  // 6. The bonfire, with 0, is left out even though it is in the inventory.
  AssertFuelSlot(0, true, ObjectType::Fiber);
  AssertFuelSlot(1, true, ObjectType::Gasoline);
  AssertFuelSlot(2, true, ObjectType::Coal);
  AssertFuelSlot(3, true, ObjectType::Plank);

  // Read before the second press, because the ad adds to the stack that is already in slot 0.
  const int count = std::stoi(Slot(0).TextCount->Text());
  Press(AddFuel);
  WatchAd();
  ASSERT_GT(std::stoi(Slot(0).TextCount->Text()), count);
}

TEST_F(BalloonFuelBurnerPlayableTest, BalloonFuelBurner_ShowAddFuelHint) {
  _defaultItemBase.Data = {{ObjectType::Plank, 2}};
  _balloonSettingBase.Data.SecondsFromOneFuel = 1;
  _balloonSettingBase.Data.DisplayGasolinePurchaseThreshold = 3;
  core::profile::PlayerVo profile{.GasolineHintDisplayed = 1};
  // Saved before loading, so that the game starts with the gasoline hint marked as displayed once.
  Profile.Save(profile);
  LoadWithoutFuel();
  OpenFuelBurner();
  PressAddFuel();
  AssertFuelSlot(0, true, ObjectType::Plank);
  CloseAndTakeOff();
  // The 4 units from two planks are gone after about 4 seconds, so the indicator shows 0 by now.
  Wait(6);
  ASSERT_EQ(Find<ui::hud::BalloonFuelIndicatorView>().FuelIndicator->TextValue->Text(),
            "<b><size=20>0</size></b> / 100");
  ASSERT_FALSE(Find<ui::messages::HintView>().ImageVideo->IsActive());
  ASSERT_EQ(Find<ui::messages::HintView>().Canvas->Alpha, 1);
  Press("[HintView] Button - Accept");
  AssertUiViewActive<FuelBurnerView>();
}

TEST_F(BalloonFuelBurnerPlayableTest, BalloonFuelBurner_UnlockFuelSlot_WatchAd) {
  Load();
  OpenFuelBurner();
  // Slot 1 is offered for a video, while slot 2 in the next scenario is offered for coins.
  Slot(1).ButtonUnlock->Click();
  Wait(1);
  AssertUiViewActive<ui::offers::ActionForVideoView>();
  Find<ui::offers::ActionForVideoView>().VideoAdButton->Click();
  Wait(0.5f);
  AssertUiViewActive<ui::ads::LoadAdView>();
  Wait(3);
  AssertFuelSlot(1, true);
}

TEST_F(BalloonFuelBurnerPlayableTest, BalloonFuelBurner_UnlockFuelSlot_Coins) {
  Load();
  OpenFuelBurner();
  AddCoinsForPlayer(100);
  Slot(2).ButtonUnlock->Click();
  Wait(1);
  AssertUiViewActive<ui::offers::ActionForCoinsView>();
  Find<ui::offers::ActionForCoinsView>().CoinsButton->Click();
  Wait(1);
  // Slot 2 can be opened while slot 1 before it is still locked.
  AssertFuelSlot(2, true);
  ASSERT_LT(GetCoinsBalance(), 100);
}

TEST_F(BalloonFuelBurnerPlayableTest, BalloonFuelBurner_UnlockSlot_NoItemsInTheInventory_NoConditions) {
  _defaultItemBase.Data.clear();
  LoadWithoutFuel();
  OpenFuelBurner();
  PressAddFuel();
  // With nothing to burn, the button brings up an alert.
  AssertUiViewActive<ui::messages::AlertView>();
}

TEST_F(BalloonFuelBurnerPlayableTest, BalloonFuelBurner_UnlockSlot_Frictionless_Popup) {
  _defaultItemBase.Data = {{ObjectType::Plank, 3}, {ObjectType::Gasoline, 1}};
  LoadWithoutFuel();
  OpenFuelBurner();
  PressAddFuel();
  AssertFuelSlot(0, true, ObjectType::Gasoline);
  // Gasoline, 10 against 6, has taken the only open slot and the planks are left over. The second
  // press leads to an ad, which opens slot 1 and fills it with the planks without another press.
  Press(AddFuel);
  WatchAd();
  AssertFuelSlot(1, true, ObjectType::Plank);
}

}  // namespace scenarios
