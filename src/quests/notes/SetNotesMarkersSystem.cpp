/*
 * Carries out requests to mark or unmark notes. Both directions walk the same group of living
 * notes and ask IsQuestAt, which compares the oasis name of a note with the locations of the
 * running quests.
 */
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
                                             ecs::QuestContext& quest, const game::TutorialState& tutorial)
    : ReactiveSystem(action, {ecs::ActionMatcher::SetNotesMarkers().Added()}),
      _quest(quest),
      _tutorial(tutorial),
      _notes(game.GetGroup(GameMatcher::AllOf(GameMatcher::Note()).NoneOf(GameMatcher::Destroyed()))) {}

void SetNotesMarkersSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  // Marks the whole batch as used up first; the requests are then carried out in their order, so a
  // later one acts on what an earlier one left.
  for (ecs::ActionEntity& request : requests) request.isDestroyed(true);
  for (const ecs::ActionEntity& request : requests) request.setNotesMarkers().Marked ? Mark() : Unmark();
}

// Notes that have a marker already keep it unchanged.
void SetNotesMarkersSystem::Mark() {
  for (ecs::GameEntity& note : _notes)
    if (!note.hasMarked() && !IsQuestAt(note))
      note.AddMarked(ecs::MarkerInfo{.Type = ecs::EMarkerType::Distance});
}

// Markers that carry a quest id stay. With a quest running in oasis A only, notes in A lose their
// plain markers and those in B keep them, unless the tutorial is on.
void SetNotesMarkersSystem::Unmark() {
  for (ecs::GameEntity& note : _notes)
    if (note.hasMarked() && !note.marked().Info.QuestId && (_tutorial.IsTutorial || IsQuestAt(note)))
      note.RemoveMarked();
}

bool SetNotesMarkersSystem::IsQuestAt(const ecs::GameEntity& note) const {
  return std::ranges::any_of(GetRunningQuests(_quest), [&note](const ecs::QuestEntity* quest) {
    return quest->questBuilder().Value->LocationName() == note.note().OasisName;
  });
}

}  // namespace quests
