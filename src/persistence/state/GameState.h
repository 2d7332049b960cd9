#pragma once

#include "persistence/state/EntityStates.h"

namespace ecs {
class UidGenerator;
}

namespace persistence {

// What is kept of a game. Files refer to these names, too.
struct GameState {
  std::string Version;  // of the program that wrote it; older files have none
  std::vector<ContainerState> Containers;
  std::vector<ItemState> Items;
  std::vector<ResourceState> Resources;
  std::vector<ToolState> Tools;
  std::vector<ConsumableState> Consumables;
  std::vector<StructureState> Structures;
  std::vector<StationState> Stations;
  std::vector<CraftSlotState> CraftSlots;
  std::vector<EnvironmentState> Environments;
  std::vector<DropContainerState> DropContainers;
  std::vector<FuelSlotState> FuelSlots;
  std::optional<PlayerState> Player;
  std::optional<CameraState> Camera;
  std::optional<FurnitureContainerState> FurnitureContainer;
  std::optional<InventoryState> Inventory;
  std::optional<GroundState> Ground;
  std::vector<MatchState> Match;
  std::vector<EnemyState> Enemies;
  std::optional<EquipmentState> Equipment;
};
DESCRIBE(GameState, Version, Containers, Items, Resources, Tools, Consumables, Structures, Stations,
         CraftSlots, Environments, DropContainers, FuelSlots, Player, Camera, FurnitureContainer, Inventory,
         Ground, Match, Enemies, Equipment)

// The first thing that the state lacks and the game cannot go on without; null when it has all of them. A
// save with such a gap must not take the place of a better one.
const char* FindGap(const GameState& state);

// Reserves all identifiers that the state names, in any member. Some mean things that are gone, such as the
// oasis of a beetle that has outlived it: a new thing with that identifier would take their place.
void ReserveIdentifiers(const GameState& state, ecs::UidGenerator& uids);

}  // namespace persistence
