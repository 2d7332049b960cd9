/*
 * Registers the systems for the player's survival with the catalog: surroundings and safe area
 * first, then location and damage, and death and revival last.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/survival/CheckPlayerInSafeAreaSystem.h"
#include "game/world/survival/EnvironmentSystem.h"
#include "game/world/survival/PlayerDeathSystem.h"
#include "game/world/survival/PlayerLocationSystem.h"
#include "game/world/survival/PlayerTakeDamageSystem.h"
#include "game/world/survival/ReviveSystem.h"

namespace game::world {

void AddSurvivalSystems(ecs::SystemCatalog& systems) {
  systems.Add<EnvironmentSystem>();
  systems.Add<CheckPlayerInSafeAreaSystem>();
  systems.Add<PlayerLocationSystem>();
  systems.Add<PlayerTakeDamageSystem>();
  systems.Add<PlayerDeathSystem>();
  systems.Add<ReviveSystem>();
}

}  // namespace game::world
