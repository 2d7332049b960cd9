#pragma once

#include "engine/scene/Link.h"

namespace game::world {

ENUM(ERestrictionType, Nothing = 0, NavMeshArea = 1)
ENUM(EInstantiationType, Instant = 0, Interval = 1)

// How one spawner of a map fills its area.
struct SpawnerSettings {
  ERestrictionType Restriction{};
  EInstantiationType Instantiation{};
  int NavMeshAreaMask = -1;  // all areas
  engine::scene::Link<engine::scene::Object> Parent;
  engine::Rect SpawnArea;   // on the ground: x and z
  float SpawnInterval = 0;  // seconds
  int MaximumObjects = 0;
};
DESCRIBE(SpawnerSettings, Restriction, Instantiation, NavMeshAreaMask, Parent, SpawnArea, SpawnInterval,
         MaximumObjects)

}  // namespace game::world
