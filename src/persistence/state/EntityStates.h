/*
 * Defines the plain records that a saved game is made of, one struct for each kind of entity.
 * GameAccess fills them from the entities when saving and copies them back when loading, after
 * which EntityCompletion adds what they leave out. References between entities are kept as Uids,
 * so they can be followed only when all lists are read. SAVED describes the members for the reader
 * and writer and also counts them, so its list must name each member of the struct.
 */
#pragma once

#include <algorithm>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

#include "ecs/model/ConstructionPlace.h"
#include "ecs/model/DescribedUid.h"
#include "ecs/model/EAiState.h"
#include "ecs/model/EEnemyType.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/StationType.h"

// What is kept of each entity, which no setting can tell. A member is the component of its name, in every
// record that has it. Files refer to these names, so they stay as they are; a new member is absent in older
// files.
namespace persistence {

// DESCRIBE, and how many members there are: Properties.h must have a line for each.
#define SAVED(Record_, ...)                                                               \
  DESCRIBE(Record_, __VA_ARGS__)                                                          \
  constexpr int CountMembers(::engine::describe::Exactly<Record_>) {                      \
    return 1 + static_cast<int>(std::ranges::count(std::string_view(#__VA_ARGS__), ',')); \
  }

// For containers other than the inventory and the equipment, which have records of their own.
struct ContainerState {
  // GameAccess::Read names this Uid when it reports a record that it left out, so every record
  // that is kept in a list of that kind needs the member.
  ecs::Uid Uid;
  ecs::Uid Owner = ecs::Uid::Empty;
  std::optional<int> Capacity;
};
// The count comes from the commas in the text of the list: two here, so three members.
SAVED(ContainerState, Uid, Owner, Capacity)

struct ItemState {
  ecs::Uid Uid;
  std::optional<ecs::ObjectType> ObjectType;
  // Being optional, it tells a count that is missing from a count of 0.
  std::optional<int> Count;
  ecs::Uid InContainer = ecs::Uid::Empty;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  bool Instantiate = false;
  std::optional<int> Index;
  ecs::Uid Owner = ecs::Uid::Empty;
  bool OnGround = false;
  std::optional<engine::Vector3> LocalPosition;
  // If this names a thing that is not there after loading, GameAccess::RemoveLost destroys the
  // item too. The same goes for InContainer.
  std::optional<ecs::Uid> Parent;
  std::optional<float> Durability;
  std::optional<int> Brought;
};
// The list may run over several lines, as only its commas are counted: 13 of them make 14 members.
SAVED(ItemState, Uid, ObjectType, Count, InContainer, Position, Rotation, Instantiate, Index, Owner, OnGround,
      LocalPosition, Parent, Durability, Brought)

struct ResourceState {
  ecs::Uid Uid;
  std::optional<ecs::ObjectType> ObjectType;
  std::optional<float> Durability;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  std::optional<int> Count;
  bool Instantiate = false;
  ecs::Uid Owner = ecs::Uid::Empty;
  bool OnGround = false;
  std::optional<engine::Vector3> LocalPosition;
  std::optional<ecs::Uid> Parent;
};
SAVED(ResourceState, Uid, ObjectType, Durability, Position, Rotation, Count, Instantiate, Owner, OnGround,
      LocalPosition, Parent)

struct ToolState {
  ecs::Uid Uid;
  std::optional<ecs::ObjectType> ObjectType;
  std::optional<float> Durability;
  ecs::Uid InContainer = ecs::Uid::Empty;
  std::optional<int> Index;
  ecs::Uid Owner = ecs::Uid::Empty;
  std::optional<int> Count;
  std::optional<int> Brought;
};
SAVED(ToolState, Uid, ObjectType, Durability, InContainer, Index, Owner, Count, Brought)

struct ConsumableState {
  ecs::Uid Uid;
  std::optional<ecs::ObjectType> ObjectType;
  std::optional<int> Count;
  ecs::Uid InContainer = ecs::Uid::Empty;
  std::optional<int> Index;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  bool Instantiate = false;
  ecs::Uid Owner = ecs::Uid::Empty;
  bool OnGround = false;
  std::optional<engine::Vector3> LocalPosition;
  std::optional<ecs::Uid> Parent;
  std::optional<int> Brought;
};
SAVED(ConsumableState, Uid, ObjectType, Count, InContainer, Index, Position, Rotation, Instantiate, Owner,
      OnGround, LocalPosition, Parent, Brought)

struct StructureState {
  ecs::Uid Uid;
  std::optional<ecs::ObjectType> ObjectType;
  std::optional<int> Count;
  ecs::Uid InContainer = ecs::Uid::Empty;
  std::optional<int> Index;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  bool Instantiate = false;
  ecs::Uid Owner = ecs::Uid::Empty;
  // Refused on loading when it is out of the range of the deck, and then the whole structure is
  // left out.
  std::optional<ecs::ConstructionPlace> Place;
  bool OnGround = false;
  std::optional<ecs::Uid> Parent;
  std::optional<engine::Vector3> LocalPosition;
  std::optional<int> Brought;
};
SAVED(StructureState, Uid, ObjectType, Count, InContainer, Index, Position, Rotation, Instantiate, Owner,
      Place, OnGround, Parent, LocalPosition, Brought)

struct StationState {
  ecs::Uid Uid;
  std::optional<ecs::ObjectType> ObjectType;
  std::optional<int> Count;
  ecs::Uid InContainer = ecs::Uid::Empty;
  std::optional<int> Index;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  bool Instantiate = false;
  ecs::Uid Owner = ecs::Uid::Empty;
  std::optional<ecs::ConstructionPlace> Place;
  // A file without it gives None, which EntityCompletion::Station treats like any kind that is
  // neither a chest nor a fuel burner: its capacity comes from the settings.
  ecs::StationType Station = ecs::StationType::None;
  bool OnGround = false;
  std::optional<ecs::Uid> Parent;
  std::optional<engine::Vector3> LocalPosition;
  // Matters for chests and fuel burners; for other kinds the setting replaces it on loading. A
  // chest that is in no container gets at least its StartCapacity.
  std::optional<int> Capacity;
  bool InProcessing = false;
  std::optional<int> Brought;
};
SAVED(StationState, Uid, ObjectType, Count, InContainer, Index, Position, Rotation, Instantiate, Owner, Place,
      Station, OnGround, Parent, LocalPosition, Capacity, InProcessing, Brought)

struct CraftSlotState {
  ecs::Uid Uid;
  std::optional<ecs::ObjectType> ObjectType;
  // Uid::Empty for a product that waited in the player's bare hands, since GameAccess::LetGo
  // clears it before the save is written.
  ecs::Uid InContainer = ecs::Uid::Empty;
  std::optional<int> Index;
  // Needs 64 bits: the ticks up to the year 10000 come to about 3.2e18, which is far beyond an int
  // but within the 9.2e18 of this type.
  std::optional<std::int64_t> UtcEndDateTime;  // in ticks
  std::optional<int> Count;
  std::optional<int> Coins;
  bool InProcessing = false;
  bool Completed = false;
  bool Available = false;
  ecs::Uid Owner = ecs::Uid::Empty;
  std::optional<int> Capacity;
};
SAVED(CraftSlotState, Uid, ObjectType, InContainer, Index, UtcEndDateTime, Count, Coins, InProcessing,
      Completed, Available, Owner, Capacity)

struct EnvironmentState {
  ecs::Uid Uid;
  bool Oasis = false;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  // Has to be a name that the prefab settings know, and for an oasis the oasis settings too, or
  // the record is left out.
  std::string Prefab;
  std::optional<int> EnemyCount;
  std::optional<float> WaitTime;
  std::optional<ecs::Uid> Parent;
};
SAVED(EnvironmentState, Uid, Oasis, Position, Rotation, Prefab, EnemyCount, WaitTime, Parent)

struct DropContainerState {
  // The number of slots is not here. GameAccess::FitCrates works it out from what lies in the
  // crate: a stack at index 9 calls for at least 10.
  ecs::Uid Uid;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  std::optional<engine::Vector3> LocalPosition;
  std::optional<ecs::Uid> Parent;
  std::optional<int> Coins;
  bool Locked = false;
  // For an invisible crate this decides whether it stays: if the owner is gone after loading, so
  // is the crate.
  ecs::Uid Owner = ecs::Uid::Empty;
  bool Invisible = false;
};
SAVED(DropContainerState, Uid, Position, Rotation, LocalPosition, Parent, Coins, Locked, Owner, Invisible)

struct FuelSlotState {
  ecs::Uid Uid;
  std::optional<ecs::ObjectType> ObjectType;
  std::optional<int> Count;
  std::optional<int> Index;
  ecs::Uid InContainer = ecs::Uid::Empty;
  std::optional<float> Fuel;
  bool Available = false;
  std::optional<int> Coins;
  bool InProcessing = false;
};
SAVED(FuelSlotState, Uid, ObjectType, Count, Index, InContainer, Fuel, Available, Coins, InProcessing)

struct PlayerState {
  ecs::Uid Uid;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  std::optional<float> Health;
  std::optional<float> Hunger;
  std::optional<float> Thirst;
  std::optional<int> Coins;
  std::optional<int> Experience;
  // Filled by GameAccess::SumOfNoise and not from the player alone: sources of 2 and 3.5 are saved
  // as 5.5. It is absent when the sum is 0.
  std::optional<float> Noise;  // all that he has made
  // The object type that goes with it is looked up after all lists are read. If no such item is
  // found, the player's hands are emptied.
  std::optional<ecs::Uid> ItemInHands;
};
SAVED(PlayerState, Uid, Position, Rotation, Health, Hunger, Thirst, Coins, Experience, Noise, ItemInHands)

struct CameraState {
  ecs::Uid Uid;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
};
SAVED(CameraState, Uid, Position, Rotation)

struct FurnitureContainerState {
  ecs::Uid Uid;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  std::optional<engine::Bounds> Bounds;
};
SAVED(FurnitureContainerState, Uid, Position, Rotation, Bounds)

struct InventoryState {
  // The game keeps a single record of this kind, and saving throws if two such entities exist.
  ecs::Uid Uid;
  ecs::Uid Owner = ecs::Uid::Empty;
  std::optional<int> Capacity;
};
SAVED(InventoryState, Uid, Owner, Capacity)

struct GroundState {
  ecs::Uid Uid;
  std::optional<engine::Vector3> Position;
};
SAVED(GroundState, Uid, Position)

// Each value of a match has an entity, and so a record, of its own.
struct MatchState {
  // GameAccess takes these members apart by position, so their order here must match the names
  // there.
  bool PlayerFly = false;
  std::optional<float> GroundSpeed;
  std::optional<int> OasisSpawnIndex;
};
// Plain DESCRIBE will do, without a count: the structured bindings in GameAccess have to name
// every member, so a fourth one stops them from compiling.
DESCRIBE(MatchState, PlayerFly, GroundSpeed, OasisSpawnIndex)

struct EnemyState {
  ecs::Uid Uid;
  // The home of the enemy. After loading it is dropped unless it names an oasis that exists.
  ecs::Uid Owner = ecs::Uid::Empty;
  std::optional<engine::Vector3> Position;
  std::optional<engine::Quaternion> Rotation;
  std::optional<engine::Vector3> LookDirection;
  std::optional<ecs::EEnemyType> EnemyType;
  std::optional<float> Health;
  std::optional<ecs::Uid> Target;
  // When absent, the enemy counts as hidden, which keeps a Seeker off the ground.
  std::optional<ecs::EAiState> AiState;
  bool Dead = false;
  bool AiDamaged = false;
};
SAVED(EnemyState, Uid, Owner, Position, Rotation, LookDirection, EnemyType, Health, Target, AiState, Dead,
      AiDamaged)

struct EquipmentState {
  ecs::Uid Uid;
  ecs::Uid Owner = ecs::Uid::Empty;
  std::optional<int> Capacity;
};
SAVED(EquipmentState, Uid, Owner, Capacity)

#undef SAVED

}  // namespace persistence
