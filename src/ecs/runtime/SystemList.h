#pragma once

#include <array>
#include <span>
#include <string_view>

namespace ecs {

// What a system is there for. Search SystemList.cpp for a feature to find all systems that make it.
enum class Feature {
  None,
  Actions,
  Ai,
  AimingAndAttack,
  Balloon,
  Camera,
  ChangeParameters,
  Children,
  Common,
  Construction,
  Container,
  Countdown,
  Craft,
  Debug,
  Destroy,
  Diary,
  DragAndDropSlot,
  DropContainer,
  EquipItem,
  FlyingBox,
  FrictionlessCraft,
  Fuel,
  Initialization,
  InteractingWithObject,
  Map,
  Marker,
  Mission,
  Move,
  Noise,
  Note,
  ObjectInteracted,
  PlaceObject,
  Persistence,
  Player,
  Quest,
  Revive,
  Reward,
  SpawnEnemy,
  Tutorial,
  UnlockCraftSlot,
  UseItem,
  Usables,
  Utility,
  UtcDateTime,
};

struct SystemEntry {
  enum Kind {
    Ordinary,
    WithoutBehaviour  // keeps its place in the order, and has nothing to do
  };
  std::string_view Name;
  std::array<Feature, 2> Features;  // the second is mostly None
  Kind Is = Ordinary;

  // Systems for debugging are left out of release builds.
  constexpr bool Has(Feature feature) const { return Features[0] == feature || Features[1] == feature; }
};

// All systems of the game, in the order in which they run.
std::span<const SystemEntry> SystemList();

}  // namespace ecs
