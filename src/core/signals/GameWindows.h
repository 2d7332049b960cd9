#pragma once

// The windows that the game opens, so that it can name them in a SignalOpenWindow. `ui` says what they show.
namespace ui::windows {

struct ActionForAdWindow;
struct ActionForCoinsWindow;
struct AlertWindow;
struct ChestWindow;
struct ConsentWindow;
struct CraftWindow;
struct DropContainerWindow;
struct FuelBurnerWindow;
struct FurnitureBuildWindow;
struct GameEndedWindow;
struct GameHudWindow;
struct PlacementWindow;
struct VideoAdOrCoinsWindow;

}  // namespace ui::windows
