#pragma once

#include "persistence/state/EntityStates.h"

namespace persistence {

// What is kept of a game. Files refer to these names, too.
struct GameState {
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
DESCRIBE(GameState, Containers, Items, Resources, Tools, Consumables, Structures, Stations, CraftSlots,
         Environments, DropContainers, FuelSlots, Player, Camera, FurnitureContainer, Inventory, Ground,
         Match, Enemies, Equipment)

// Nobody can play without these. A save that lacks one must not take the place of a better one.
inline bool IsPlayable(const GameState& state) {
  return state.Player && state.Camera && state.Inventory && state.FurnitureContainer;
}

}  // namespace persistence
