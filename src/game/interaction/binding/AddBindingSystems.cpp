/*
 * Adds the system that gives entities their views, and then the one that takes the links away.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/interaction/binding/InstantiateSystem.h"
#include "game/interaction/binding/RemoveLinkSystem.h"

namespace game::interaction {

void AddBindingSystems(ecs::SystemCatalog& systems) {
  systems.Add<InstantiateSystem>();
  systems.Add<RemoveLinkSystem>();
}

}  // namespace game::interaction
