/*
 * Registers the systems for saved state with the catalog by their types alone, naming the one that
 * loads entities before the ones that patch and save.
 */
#include "persistence/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "persistence/state/GameEntitiesLoadingSystem.h"
#include "persistence/state/MatchPersistenceSystem.h"
#include "persistence/state/SaveGameSystem.h"
#include "persistence/state/patches/PersistencePatchSystem.h"

namespace persistence {

void AddStateSystems(ecs::SystemCatalog& systems) {
  systems.Add<GameEntitiesLoadingSystem>();
  systems.Add<PersistencePatchSystem>();
  systems.Add<SaveGameSystem>();
  systems.Add<MatchPersistenceSystem>();
}

}  // namespace persistence
