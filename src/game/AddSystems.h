#pragma once

namespace ecs {
class SystemCatalog;
}

// Each subject adds its systems to the catalog. When they run, the SystemList says.
namespace game::building {
void AddBuildingSystems(ecs::SystemCatalog& systems);
void AddPlacementSystems(ecs::SystemCatalog& systems);
}  // namespace game::building

namespace game::input {
void AddInputSystems(ecs::SystemCatalog& systems);
}  // namespace game::input

namespace game::interaction {
void AddAimSystems(ecs::SystemCatalog& systems);
void AddAttackSystems(ecs::SystemCatalog& systems);
void AddBindingSystems(ecs::SystemCatalog& systems);
void AddInteractedSystems(ecs::SystemCatalog& systems);
// Systems that pass signals of the game on to the signal bus.
void AddSignalSystems(ecs::SystemCatalog& systems);
}  // namespace game::interaction

namespace game::items {
void AddChangeSystems(ecs::SystemCatalog& systems);
void AddContainerSystems(ecs::SystemCatalog& systems);
void AddDestructionSystems(ecs::SystemCatalog& systems);
void AddDropSystems(ecs::SystemCatalog& systems);
void AddEquipmentSystems(ecs::SystemCatalog& systems);
void AddFuelSystems(ecs::SystemCatalog& systems);
void AddPreviewSystems(ecs::SystemCatalog& systems);
void AddSlotSystems(ecs::SystemCatalog& systems);
void AddCraftingSystems(ecs::SystemCatalog& systems);
// Systems that show the player what crafting has changed.
void AddCraftSignalSystems(ecs::SystemCatalog& systems);
// Tell the signal bus what has happened in containers, and what the player is offered.
void AddItemSignalSystems(ecs::SystemCatalog& systems);
// Systems that fill or open windows.
void AddOpenContainerSystems(ecs::SystemCatalog& systems);
}  // namespace game::items

namespace game::world {
void AddBalloonSystems(ecs::SystemCatalog& systems);
void AddLootSystems(ecs::SystemCatalog& systems);
void AddMapSystems(ecs::SystemCatalog& systems);
void AddMatchSystems(ecs::SystemCatalog& systems);
void AddOasisSystems(ecs::SystemCatalog& systems);
void AddPlayerSystems(ecs::SystemCatalog& systems);
void AddSurvivalSystems(ecs::SystemCatalog& systems);
void AddWeaponSystems(ecs::SystemCatalog& systems);
// Enemies, the ground that they walk on, and the noise that wakes them.
void AddEnemySystems(ecs::SystemCatalog& systems);
// Systems that set up a new or loaded world.
void AddStartSystems(ecs::SystemCatalog& systems);
}  // namespace game::world
