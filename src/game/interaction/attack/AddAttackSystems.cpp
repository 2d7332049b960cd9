/*
 * Adds the systems that carry out an attack, show its impacts and streaks, signal the crosshair
 * and clear the mark of a shot, in that order.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/interaction/attack/AttackCleanupSystem.h"
#include "game/interaction/attack/AttackFxSystem.h"
#include "game/interaction/attack/AttackSystem.h"
#include "game/interaction/attack/WeaponCrosshairSystem.h"

namespace game::interaction {

void AddAttackSystems(ecs::SystemCatalog& systems) {
  systems.Add<AttackSystem>();
  systems.Add<AttackFxSystem>();
  systems.Add<WeaponCrosshairSystem>();
  systems.Add<AttackCleanupSystem>();
}

}  // namespace game::interaction
