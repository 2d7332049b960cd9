/*
 * Declares the scene's windows as types, so that code can open a window, and recognise it, by its
 * type. The Window base takes a string and, after it, interfaces that serve as marks:
 * RestUnderWindows casts the front window to IPlayed to decide whether the game goes on. Beyond
 * these arguments a window differs from its neighbours only in its AddControllers.
 */
#pragma once

#include "ui/framework/WindowBase.h"

// Every window of the game scene. To open one:
//   signals.Fire(SignalOpenWindow::Build<ui::windows::CraftWindow>());
//
// What a window shows stands in the sources beside this file, the topmost panel first.
namespace ui::windows {

// Full windows.
struct GameHudWindow : Window<"Gameplay", IPlayed> {
  void AddControllers() override;
};
struct EquipmentWindow : Window<"Equipment"> {
  void AddControllers() override;
};
struct ChestWindow : Window<"Chest"> {
  void AddControllers() override;
};
struct DropContainerWindow : Window<"DropContainer"> {
  void AddControllers() override;
};
struct CraftWindow : Window<"Craft"> {
  void AddControllers() override;
};
struct FurnitureBuildWindow : Window<"FurnitureBuild"> {
  void AddControllers() override;
};
// It lacks IPlayed and so pauses the game, but RestUnderWindows names this very type to keep the
// world moving in flight. Splitting or replacing it means a change there too.
struct FuelBurnerWindow : Window<"FuelBurner"> {
  void AddControllers() override;
};
struct PlacementWindow : Window<"Placement", IPlayed> {
  void AddControllers() override;
};
struct GameEndedWindow : Window<"GameEnded", IPlayed> {
  void AddControllers() override;
};
struct InGameSettingsWindow : Window<"InGameSettings"> {
  void AddControllers() override;
};

// Pop-ups.
struct ItemInfoWindow : Window<"ItemInfo", IPopUp> {
  void AddControllers() override;
};
struct FrictionlessCraftWindow : Window<"FrictionlessCraft", IPopUp> {
  void AddControllers() override;
};
// The one window here marked INoneHidden. It has no IPlayed, so the world still rests while it is
// in front.
struct DiaryWindow : Window<"DiaryWindow", IPopUp, INoneHidden> {
  void AddControllers() override;
};
struct DiaryCollectRewardPopup : Window<"DiaryCollectReward", IPopUp> {
  void AddControllers() override;
};
struct ActionForAdWindow : Window<"ActionForAd", IPopUp> {
  void AddControllers() override;
};
struct ActionForCoinsWindow : Window<"ActionForCoins", IPopUp> {
  void AddControllers() override;
};
struct VideoAdOrCoinsWindow : Window<"VideoAdOrCoins", IPopUp> {
  void AddControllers() override;
};
struct AlertWindow : Window<"Alert", IPopUp> {
  void AddControllers() override;
};
struct ConfirmationWindow : Window<"Confirmation", IPopUp> {
  void AddControllers() override;
};
struct ConsentWindow : Window<"ConsentWindow", IPopUp> {
  void AddControllers() override;
};
struct LoadAdWindow : Window<"LoadAd", IPopUp> {
  void AddControllers() override;
};

}  // namespace ui::windows
