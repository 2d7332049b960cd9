#include "quests/notes/CreateNoteSystem.h"

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/DestroyCreationTriggerResolver.h"
#include "ecs/model/action/SetNotesMarkers.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Note.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "game/GameExtensions.h"
#include "game/INoteModel.h"

namespace quests {

CreateNoteSystem::CreateNoteSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                   ecs::UidGenerator& uids, const game::TutorialState& tutorial)
    : RequestSystem(action, ecs::ActionMatcher::CreateNote()),
      _action(action),
      _game(game),
      _uids(uids),
      _tutorial(tutorial) {}

void CreateNoteSystem::CarryOut(const Request& request) {
  // The oasis may have left since, and taken the model along.
  const ecs::GameEntity* const oasis = _game.GetEntityWithUid(request.ParentUid);
  if (oasis && !oasis->isDestroyed() && !game::GetNoteByMissionId(_game, request.NoteModel->MissionId()))
    CreateNote(*request.NoteModel, *oasis);
}

void CreateNoteSystem::CreateNote(game::INoteModel& model, const ecs::GameEntity& oasis) {
  ecs::GameEntity& note = _game.CreateEntity();
  note.AddUid(_uids.Next());
  note.AddObjectType(ecs::ObjectType::Note);
  note.AddNote(oasis.name().Value);
  note.AddNoteModel(&model);
  note.AddParent(oasis.uid().Value);
  note.isOnGround(false);
  note.isCanBeInteracted(true);
  note.isInstantiate(true);

  // Stops the other places that wait for the same note.
  _action.CreateEntity().AddDestroyCreationTriggerResolver(model.MissionId());
  // It is where to go next. The lessons show it when they end.
  if (!_tutorial.IsTutorial) _action.CreateEntity().AddSetNotesMarkers(true);
  _action.CreateEntity().isSaveGame(true);
}

}  // namespace quests
