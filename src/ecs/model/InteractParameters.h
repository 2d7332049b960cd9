/*
 * Says what an interaction would act on, as a variant with one struct for each kind of
 * interaction. All the structs can be compared, so two variants are equal exactly when they hold
 * the same alternative with equal members, and a changed target shows up as inequality. The two
 * free functions read the entity and the object type without the caller having to know which
 * alternative is held.
 */
#pragma once

#include <optional>
#include <variant>

#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"

namespace ecs {

// It stands first in the variant, so a default-made InteractParameters holds this one, with Uid 0,
// which is a real entity, and the type None.
struct LootInteractParameters {
  Uid InteractedLootUid;
  ObjectType LootType{};
  bool operator==(const LootInteractParameters&) const = default;
};

// Placing a new piece of the building.
struct PlacementInteractParameters {
  Uid PlaceObjectUid;
  // The type needs its ecs:: here because the member of the same name hides it inside the struct.
  ecs::ObjectType ObjectType{};
  bool operator==(const PlacementInteractParameters&) const = default;
};

// Moving a piece that stands already.
struct PlaceObjectInteractParameters {
  Uid InteractedObjectUid;
  ecs::ObjectType ObjectType{};
  bool operator==(const PlaceObjectInteractParameters&) const = default;
};

struct ResourceInteractParameters {
  Uid ResourceObjectUid;
  ObjectType ResourceObjectType{};
  ObjectType ToolTypeRequired{};
  float RemainToolDurabilityCoeff = 0;  // -1 without the tool
  // Not defaulted, because a durability that is NaN would make the struct unequal to itself.
  bool operator==(const ResourceInteractParameters&) const;
};

struct StationInteractParameters {
  Uid StationUid;
  ObjectType StationType{};
  bool operator==(const StationInteractParameters&) const = default;
};

struct UsableInteractParameters {
  Uid InteractedObjectUid;
  bool operator==(const UsableInteractParameters&) const = default;
};

struct WeaponInteractParameters {
  float ReloadCoeff = 0;
  ObjectType WeaponType{};
  float RemainWeaponDurabilityCoeff = 0;
  bool operator==(const WeaponInteractParameters&) const;
};

struct TargetInteractParameters {
  Uid TargetUid;
  bool operator==(const TargetInteractParameters&) const = default;
};

using InteractParameters =
    std::variant<LootInteractParameters, PlacementInteractParameters, PlaceObjectInteractParameters,
                 ResourceInteractParameters, StationInteractParameters, UsableInteractParameters,
                 WeaponInteractParameters, TargetInteractParameters>;

// A weapon is for any target: it names no object.
Uid GetInteractedObjectUid(const InteractParameters& parameters);

// Empty where the kind of thing does not matter.
std::optional<ObjectType> GetObjectType(const InteractParameters& parameters);

}  // namespace ecs
