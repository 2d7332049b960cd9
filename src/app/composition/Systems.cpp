/*
 * Fills the catalogue of systems in two layers. AddWorldSystems takes the systems that manage
 * without panels, and AddSystems begins with those and adds the ones for windows, markers, log,
 * debugging and the tutorial. Both only make systems known, so the order of lines here does not
 * settle when a system runs.
 */
#include "app/Installers.h"
#include "core/services/EngineTimeProvider.h"
#include "ecs/runtime/SystemCatalog.h"
#include "ecs/runtime/UidInitializeSystem.h"
#include "game/AddSystems.h"
#include "persistence/AddSystems.h"
#include "quests/AddSystems.h"
#include "tutorial/AddSystems.h"
#include "ui/AddSystems.h"
#include "ui/windows/WindowInitializeSystem.h"

namespace app {

// Each subject adds its systems here; when they run, the SystemList says.
void AddWorldSystems(ecs::SystemCatalog& systems) {
  // Added together with the interface ITimeProvider, unlike UidInitializeSystem below, which is
  // added as its class alone.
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

  // Input, building and placement belong to the world too, so a run without panels also has their
  // systems.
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

  // Diary, missions and notes count as part of the world, just as InstallWorld binds the quests
  // and the diary. The tutorial does not: its systems are in AddSystems, and its services in
  // InstallGame.
  quests::AddDiarySystems(systems);
  quests::AddMissionSystems(systems);
  quests::AddNoteSystems(systems);
}

// A system that needs a panel or a window belongs here. In AddWorldSystems it would also reach a
// scene made with InstallWorld, which binds no panels.
void AddSystems(ecs::SystemCatalog& systems) {
  AddWorldSystems(systems);
  systems.Add<ui::windows::WindowInitializeSystem>();
  ui::debug::AddDebugSystems(systems);
  ui::markers::AddMarkerSystems(systems);
  tutorial::AddTutorialSystems(systems);
  ui::log::AddLogSystems(systems);
}

}  // namespace app
