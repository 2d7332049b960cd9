#include "quests/notes/InitializeCreationTriggerResolverSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/CreateNote.h"
#include "ecs/model/game/CreationTriggerResolver.h"
#include "ecs/model/game/NoteModel.h"
#include "quests/notes/NoteCreationTriggerResolver.h"

namespace quests {

InitializeCreationTriggerResolverSystem::InitializeCreationTriggerResolverSystem(ecs::GameContext& game,
                                                                                 ecs::ActionContext& action)
    : ReactiveSystem(game, {ecs::GameMatcher::CreationTriggerResolver().Added()}), _action(action) {}

void InitializeCreationTriggerResolverSystem::React(engine::entities::EntitySpan<ecs::GameEntity> waiting) {
  // After a restart an oasis and its camp are ready for the same letter at once. It lay at the camp, which
  // was made after its oasis, so the last one is asked first.
  for (int i = waiting.Count() - 1; i >= 0; --i) {
    const ecs::GameEntity& entity = waiting[i];
    NoteCreationTriggerResolver& resolver = *entity.creationTriggerResolver().Value;
    resolver.SetComplete([this, note = entity.noteModel().Value, oasis = resolver.NoteOasisUid] {
      _action.CreateEntity().AddCreateNote(note, oasis);
    });
    resolver.Init();
  }
}

}  // namespace quests
