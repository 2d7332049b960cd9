#include "app/composition/Installers.h"
#include "core/services/EngineTimeProvider.h"
#include "ecs/runtime/UidInitializeSystem.h"
#include "game/building/AddBuildingSystems.h"
#include "game/building/placement/AddPlacementSystems.h"
#include "game/input/AddInputSystems.h"
#include "game/interaction/aim/AddAimSystems.h"
#include "game/interaction/attack/AddAttackSystems.h"
#include "game/interaction/binding/AddBindingSystems.h"
#include "game/interaction/interacted/AddInteractedSystems.h"
#include "game/interaction/signals/AddSignalSystems.h"
#include "game/items/changes/AddChangeSystems.h"
#include "game/items/containers/AddContainerSystems.h"
#include "game/items/crafting/AddCraftingSystems.h"
#include "game/items/destruction/AddDestructionSystems.h"
#include "game/items/drops/AddDropSystems.h"
#include "game/items/equipment/AddEquipmentSystems.h"
#include "game/items/fuel/AddFuelSystems.h"
#include "game/items/preview/AddPreviewSystems.h"
#include "game/items/signals/AddItemSignalSystems.h"
#include "game/items/slots/AddSlotSystems.h"
#include "game/world/balloon/AddBalloonSystems.h"
#include "game/world/enemies/AddEnemySystems.h"
#include "game/world/loot/AddLootSystems.h"
#include "game/world/map/AddMapSystems.h"
#include "game/world/match/AddMatchSystems.h"
#include "game/world/oases/AddOasisSystems.h"
#include "game/world/player/AddPlayerSystems.h"
#include "game/world/start/AddStartSystems.h"
#include "game/world/survival/AddSurvivalSystems.h"
#include "game/world/weapons/AddWeaponSystems.h"
#include "persistence/state/AddStateSystems.h"
#include "quests/diary/AddDiarySystems.h"
#include "quests/missions/AddMissionSystems.h"
#include "quests/notes/AddNoteSystems.h"
#include "tutorial/course/AddTutorialSystems.h"
#include "ui/debug/AddDebugSystems.h"
#include "ui/log/AddLogSystems.h"
#include "ui/markers/AddMarkerSystems.h"
#include "ui/windows/WindowInitializeSystem.h"

namespace app {

// Each subject adds its systems here; when they run, the SystemList says.
void AddWorldSystems(ecs::SystemCatalog& systems) {
  systems.Add<core::EngineTimeProvider, core::ITimeProvider>();
  systems.Add<ecs::UidInitializeSystem>();

  persistence::AddStateSystems(systems);
  game::world::AddMatchSystems(systems);
  game::world::AddStartSystems(systems);
  game::world::AddMapSystems(systems);
  game::world::AddOasisSystems(systems);
  game::world::AddLootSystems(systems);
  game::world::AddPlayerSystems(systems);
  game::world::AddBalloonSystems(systems);
  game::world::AddEnemySystems(systems);
  game::world::AddSurvivalSystems(systems);
  game::world::AddWeaponSystems(systems);

  game::input::AddInputSystems(systems);
  game::building::AddBuildingSystems(systems);
  game::building::AddPlacementSystems(systems);

  game::items::AddChangeSystems(systems);
  game::items::AddContainerSystems(systems);
  game::items::AddCraftingSystems(systems);
  game::items::AddCraftSignalSystems(systems);
  game::items::AddDestructionSystems(systems);
  game::items::AddDropSystems(systems);
  game::items::AddEquipmentSystems(systems);
  game::items::AddFuelSystems(systems);
  game::items::AddItemSignalSystems(systems);
  game::items::AddOpenContainerSystems(systems);
  game::items::AddPreviewSystems(systems);
  game::items::AddSlotSystems(systems);

  game::interaction::AddAimSystems(systems);
  game::interaction::AddAttackSystems(systems);
  game::interaction::AddBindingSystems(systems);
  game::interaction::AddInteractedSystems(systems);
  game::interaction::AddSignalSystems(systems);

  quests::AddDiarySystems(systems);
  quests::AddMissionSystems(systems);
  quests::AddNoteSystems(systems);
}

void AddSystems(ecs::SystemCatalog& systems) {
  AddWorldSystems(systems);
  systems.Add<ui::windows::WindowInitializeSystem>();
  ui::debug::AddDebugSystems(systems);
  ui::markers::AddMarkerSystems(systems);
  tutorial::AddTutorialSystems(systems);
  ui::log::AddLogSystems(systems);
}

}  // namespace app
