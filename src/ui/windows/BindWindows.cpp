/*
 * Registers the windows of the game scene with its container, and with them the one object that
 * works beneath them.
 */
#include "ui/windows/BindWindows.h"

#include "ui/framework/UiBindExtensions.h"
#include "ui/windows/GameWindows.h"
#include "ui/windows/RestUnderWindows.h"

namespace ui::windows {

void BindWindows(engine::compose::Container& scene) {
  // A new window has to be added to this list to be bound here.
  BindUiWindows<GameHudWindow, InGameSettingsWindow, PlacementWindow, EquipmentWindow, DropContainerWindow,
                CraftWindow, FurnitureBuildWindow, ChestWindow, GameEndedWindow, LoadAdWindow, AlertWindow,
                ConfirmationWindow, VideoAdOrCoinsWindow, ActionForCoinsWindow, ActionForAdWindow,
                FrictionlessCraftWindow, ItemInfoWindow, FuelBurnerWindow, ConsentWindow, DiaryWindow,
                DiaryCollectRewardPopup>(scene);
  // Bound under both interfaces, so that it can be started and ended through them.
  scene.Single<RestUnderWindows>().As<engine::compose::IInitializable, engine::compose::IDisposable>();
}

}  // namespace ui::windows
