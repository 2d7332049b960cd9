#include "quests/notes/SetNotePositionSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "engine/scene/Object.h"
#include "game/INoteModel.h"

namespace quests {

SetNotePositionSystem::SetNotePositionSystem(ecs::GameContext& game)
    : ReactiveSystem(game, {ecs::GameMatcher::ParentTransform().Added()}) {}

void SetNotePositionSystem::React(engine::entities::EntitySpan<ecs::GameEntity> notes) {
  for (ecs::GameEntity& note : notes) {
    const engine::scene::Object& place = note.noteModel().Value->Transform();
    note.ReplacePosition(place.LocalPosition());  // its object is about to be hung under the oasis as it lies
    note.ReplaceRotation(place.LocalRotation());
  }
}

}  // namespace quests
