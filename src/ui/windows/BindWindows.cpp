#include "ui/windows/BindWindows.h"

#include "ui/windows/GameWindows.h"

namespace ui::windows {
namespace {

template <class... Windows>
void Bind(engine::compose::Container& scene) {
  (scene.Single<Windows>().template As<Windows, IWindow>(), ...);
}

}  // namespace

void BindWindows(engine::compose::Container& scene) {
  Bind<GameHudWindow, InGameSettingsWindow, PlacementWindow, EquipmentWindow, DropContainerWindow,
       CraftWindow, FurnitureBuildWindow, ChestWindow, GameEndedWindow, LoadAdWindow, AlertWindow,
       ConfirmationWindow, VideoAdOrCoinsWindow, ActionForCoinsWindow, ActionForAdWindow,
       FrictionlessCraftWindow, ItemInfoWindow, FuelBurnerWindow, ConsentWindow, DiaryWindow,
       DiaryCollectRewardPopup>(scene);
}

}  // namespace ui::windows
