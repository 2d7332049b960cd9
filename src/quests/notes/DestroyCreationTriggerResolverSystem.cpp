#include "quests/notes/DestroyCreationTriggerResolverSystem.h"

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/DestroyCreationTriggerResolver.h"
#include "ecs/model/game/CreationTriggerResolver.h"
#include "ecs/model/game/NoteModel.h"
#include "quests/INoteModel.h"
#include "quests/notes/NoteCreationTriggerResolver.h"

namespace quests {

using ecs::GameMatcher;

DestroyCreationTriggerResolverSystem::DestroyCreationTriggerResolverSystem(ecs::ActionContext& action,
                                                                           ecs::GameContext& game)
    : ReactiveSystem(action, {ecs::ActionMatcher::DestroyCreationTriggerResolver().Added()}),
      _waiting(game.GetGroup(
          GameMatcher::AllOf(GameMatcher::CreationTriggerResolver()).NoneOf(GameMatcher::Destroyed()))) {}

void DestroyCreationTriggerResolverSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    request.isDestroyed(true);
    const std::int64_t mission = request.destroyCreationTriggerResolver().MissionId;
    for (ecs::GameEntity& waiting : _waiting) {
      if (waiting.noteModel().Value->MissionId() != mission) continue;
      waiting.creationTriggerResolver().Value->Clear();
      waiting.isDestroyed(true);
    }
  }
}

}  // namespace quests
