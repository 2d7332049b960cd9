/*
 * Registers the note systems with the catalog. CreateNoteSystem is added after
 * DestroyCreationTriggerResolverSystem and SetNotesMarkersSystem, whose requests it creates, and
 * the resolver's destroying system is added before its initializing one.
 */
#include "quests/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "quests/notes/CreateNoteSystem.h"
#include "quests/notes/DespawnOasisSystem.h"
#include "quests/notes/DestroyCreationTriggerResolverSystem.h"
#include "quests/notes/InitializeCreationTriggerResolverSystem.h"
#include "quests/notes/SetNotePositionSystem.h"
#include "quests/notes/SetNotesMarkersSystem.h"
#include "quests/notes/SetUpNotesInOasisSystem.h"

namespace quests {

void AddNoteSystems(ecs::SystemCatalog& systems) {
  systems.Add<DestroyCreationTriggerResolverSystem>();
  systems.Add<SetUpNotesInOasisSystem>();
  systems.Add<InitializeCreationTriggerResolverSystem>();
  systems.Add<SetNotePositionSystem>();
  systems.Add<SetNotesMarkersSystem>();
  systems.Add<CreateNoteSystem>();
  systems.Add<DespawnOasisSystem>();
}

}  // namespace quests
