#pragma once

// The windows that the game opens, so that it can name them in a SignalOpenWindow. `ui` says what they show.
namespace ui::windows {

struct ActionForAdWindow;
struct ActionForCoinsWindow;
struct AlertWindow;
struct ChestWindow;
struct ConfirmationWindow;
struct ConsentWindow;
struct CraftWindow;
struct DropContainerWindow;
struct EquipmentWindow;
struct FrictionlessCraftWindow;
struct FuelBurnerWindow;
struct FurnitureBuildWindow;
struct GameEndedWindow;
struct GameHudWindow;
struct InGameSettingsWindow;
struct ItemInfoWindow;
struct PlacementWindow;
struct VideoAdOrCoinsWindow;

}  // namespace ui::windows
