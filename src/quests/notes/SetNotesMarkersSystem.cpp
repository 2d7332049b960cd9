#include "quests/notes/SetNotesMarkersSystem.h"

#include <algorithm>

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/SetNotesMarkers.h"
#include "ecs/model/game/Marked.h"
#include "ecs/model/game/Note.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "quests/IQuestBuilder.h"
#include "quests/QuestExtensions.h"

namespace quests {

using ecs::GameMatcher;

SetNotesMarkersSystem::SetNotesMarkersSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                             ecs::QuestContext& quest)
    : ReactiveSystem(action, {ecs::ActionMatcher::SetNotesMarkers().Added()}),
      _quest(quest),
      _notes(game.GetGroup(GameMatcher::AllOf(GameMatcher::Note()).NoneOf(GameMatcher::Destroyed()))) {}

void SetNotesMarkersSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) request.isDestroyed(true);
  for (const ecs::ActionEntity& request : requests) request.setNotesMarkers().Marked ? Mark() : Unmark();
}

void SetNotesMarkersSystem::Mark() {
  const std::vector<ecs::QuestEntity*> running = GetRunningQuests(_quest);
  for (ecs::GameEntity& note : _notes) {
    const bool isQuestThere = std::ranges::any_of(running, [&note](const ecs::QuestEntity* quest) {
      return quest->questBuilder().Value->LocationName() == note.note().OasisName;
    });
    if (!isQuestThere && !note.hasMarked())
      note.AddMarked(ecs::MarkerInfo{.Type = ecs::EMarkerType::Distance});
  }
}

void SetNotesMarkersSystem::Unmark() {
  for (ecs::GameEntity& note : _notes)
    if (note.hasMarked() && !note.marked().Info.QuestId) note.RemoveMarked();
}

}  // namespace quests
