/*
 * Turns the note places of an oasis into entities that wait for their triggers. CarryOut looks up
 * the oasis by its uid and passes on each note whose mission isn't known yet; Await builds the
 * resolver and its entity.
 */
#include "quests/notes/SetUpNotesInOasisSystem.h"

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/CreationTriggerResolver.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/NoteModels.h"
#include "ecs/model/game/Parent.h"
#include "game/INoteModel.h"
#include "quests/MissionExtensions.h"
#include "quests/notes/NoteCreationTriggerResolver.h"

namespace quests {

SetUpNotesInOasisSystem::SetUpNotesInOasisSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                                 ecs::MissionContext& mission)
    : RequestSystem(action, ecs::ActionMatcher::SetUpNotesInOasis()), _game(game), _mission(mission) {}

void SetUpNotesInOasisSystem::CarryOut(const Request& request) {
  const ecs::GameEntity* const oasis = _game.GetEntityWithUid(request.OasisUid);
  // The oasis may be gone by the time the request is handled, or have no places for notes.
  if (!oasis || !oasis->hasNoteModels()) return;
  for (game::INoteModel* note : oasis->noteModels().Value)
    if (!GetMissionById(_mission, note->MissionId())) Await(*note, *oasis);
}

void SetUpNotesInOasisSystem::Await(game::INoteModel& note, const ecs::GameEntity& oasis) {
  const ecs::Uid oasisUid = oasis.uid().Value;
  auto resolver = std::make_shared<NoteCreationTriggerResolver>();
  resolver->NoteOasisUid = oasisUid;
  // The resolver stores bare pointers to these triggers and doesn't own them.
  for (INoteCreationTrigger* trigger : note.CreationTriggers()) resolver->AddTrigger(*trigger);

  ecs::GameEntity& waiting = _game.CreateEntity();
  waiting.AddNoteModel(&note);
  // Added once the resolver is filled and the note model is set, because
  // InitializeCreationTriggerResolverSystem reacts to this component and reads both.
  waiting.AddCreationTriggerResolver(std::move(resolver));
  waiting.AddParent(oasisUid);  // so that it is destroyed together with the place and its triggers
}

}  // namespace quests
