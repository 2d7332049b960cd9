/*
 * Tells, for whichever alternative an InteractParameters holds, which entity it concerns and what
 * object type that is. Two function objects carry one overload for each alternative and std::visit
 * picks the right one, so a new alternative needs an overload in both before this compiles. The
 * two structs with float coefficients get their equality here, built on a comparison that takes
 * two NaN values as equal.
 */
#include "ecs/model/InteractParameters.h"

#include <cmath>

namespace ecs {

namespace {

// A durability of 0 in 0 is no number. It must not look like a change in every frame.
bool Same(float a, float b) {
  // NaN is unequal even to itself, hence the second half: NaN against NaN gives true, NaN against
  // 0.5 gives false. There is no tolerance, so 0.5 and 0.5001 count as a change.
  return a == b || (std::isnan(a) && std::isnan(b));
}

struct ObjectOf {
  Uid operator()(const LootInteractParameters& p) const { return p.InteractedLootUid; }
  Uid operator()(const PlacementInteractParameters& p) const { return p.PlaceObjectUid; }
  Uid operator()(const PlaceObjectInteractParameters& p) const { return p.InteractedObjectUid; }
  Uid operator()(const ResourceInteractParameters& p) const { return p.ResourceObjectUid; }
  Uid operator()(const StationInteractParameters& p) const { return p.StationUid; }
  Uid operator()(const UsableInteractParameters& p) const { return p.InteractedObjectUid; }
  // Empty is -1. A default Uid would be 0 and so name a real entity.
  Uid operator()(const WeaponInteractParameters&) const { return Uid::Empty; }
  Uid operator()(const TargetInteractParameters& p) const { return p.TargetUid; }
};

struct TypeOf {
  using Answer = std::optional<ObjectType>;
  Answer operator()(const LootInteractParameters& p) const { return p.LootType; }
  Answer operator()(const PlacementInteractParameters& p) const { return p.ObjectType; }
  Answer operator()(const PlaceObjectInteractParameters& p) const { return p.ObjectType; }
  Answer operator()(const ResourceInteractParameters& p) const { return p.ResourceObjectType; }
  Answer operator()(const StationInteractParameters& p) const { return p.StationType; }
  // An empty optional and not ObjectType None, so that a caller can tell "no type applies" from a
  // type that happens to be None.
  Answer operator()(const UsableInteractParameters&) const { return {}; }
  Answer operator()(const WeaponInteractParameters&) const { return {}; }
  Answer operator()(const TargetInteractParameters&) const { return {}; }
};

}  // namespace

bool ResourceInteractParameters::operator==(const ResourceInteractParameters& other) const {
  return ResourceObjectUid == other.ResourceObjectUid && ResourceObjectType == other.ResourceObjectType &&
         ToolTypeRequired == other.ToolTypeRequired &&
         Same(RemainToolDurabilityCoeff, other.RemainToolDurabilityCoeff);
}

bool WeaponInteractParameters::operator==(const WeaponInteractParameters& other) const {
  return Same(ReloadCoeff, other.ReloadCoeff) && WeaponType == other.WeaponType &&
         Same(RemainWeaponDurabilityCoeff, other.RemainWeaponDurabilityCoeff);
}

Uid GetInteractedObjectUid(const InteractParameters& parameters) {
  return std::visit(ObjectOf{}, parameters);
}

std::optional<ObjectType> GetObjectType(const InteractParameters& parameters) {
  return std::visit(TypeOf{}, parameters);
}

}  // namespace ecs
