/*
 * Handles a request that names a mission by ending each wait for a note of that mission. The
 * waiting entities come from a group that leaves out destroyed ones.
 */
#include "quests/notes/DestroyCreationTriggerResolverSystem.h"

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/CreationTriggerResolver.h"
#include "ecs/model/game/NoteModel.h"
#include "game/INoteModel.h"
#include "quests/notes/NoteCreationTriggerResolver.h"

namespace quests {

using ecs::GameMatcher;

DestroyCreationTriggerResolverSystem::DestroyCreationTriggerResolverSystem(ecs::ActionContext& action,
                                                                           ecs::GameContext& game)
    : RequestSystem(action, ecs::ActionMatcher::DestroyCreationTriggerResolver()),
      _waiting(game.GetGroup(
          GameMatcher::AllOf(GameMatcher::CreationTriggerResolver()).NoneOf(GameMatcher::Destroyed()))) {}

void DestroyCreationTriggerResolverSystem::CarryOut(const Request& request) {
  for (ecs::GameEntity& waiting : _waiting) {
    // The loop goes on after a match, since several places can wait for the same mission's note.
    if (waiting.noteModel().Value->MissionId() != request.MissionId) continue;
    // Ends the triggers' watching at once, so that none can complete the resolver while its entity
    // is merely marked as destroyed.
    waiting.creationTriggerResolver().Value->Clear();
    waiting.isDestroyed(true);
  }
}

}  // namespace quests
