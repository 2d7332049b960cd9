/*
 * Puts the weapon systems into the catalog by their types alone. The order of the lines does not
 * decide when they run, as the SystemList does that.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/weapons/DeathTimeDestroySystem.h"
#include "game/world/weapons/EquipWeaponIfNoInteractSystem.h"
#include "game/world/weapons/PlayerWeaponInteractSystem.h"
#include "game/world/weapons/ProjectileMoveSystem.h"

namespace game::world {

void AddWeaponSystems(ecs::SystemCatalog& systems) {
  systems.Add<PlayerWeaponInteractSystem>();
  systems.Add<EquipWeaponIfNoInteractSystem>();
  systems.Add<ProjectileMoveSystem>();
  systems.Add<DeathTimeDestroySystem>();
}

}  // namespace game::world
