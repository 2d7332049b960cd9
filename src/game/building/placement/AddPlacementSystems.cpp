/*
 * Registers the systems for placing objects in the catalog, so that the caller needs a single
 * call.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/building/placement/DoPlacementSystem.h"
#include "game/building/placement/EditPlacementSystem.h"
#include "game/building/placement/SignalPlaceObjectSystem.h"
#include "game/interaction/aim/DetectPlacementForObjectSystem.h"

namespace game::building {

void AddPlacementSystems(ecs::SystemCatalog& systems) {
  // Comes from the interaction namespace, but is added here ahead of the three building systems.
  systems.Add<interaction::DetectPlacementForObjectSystem>();
  systems.Add<DoPlacementSystem>();
  systems.Add<EditPlacementSystem>();
  systems.Add<SignalPlaceObjectSystem>();
}

}  // namespace game::building
