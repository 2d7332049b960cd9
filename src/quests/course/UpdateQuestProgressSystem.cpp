/*
 * Adds to a quest's progress and passes the result on to the entity, its listeners and the stored
 * record, in that order. The same copy goes to all three, so they agree.
 */
#include "quests/course/UpdateQuestProgressSystem.h"

#include "ecs/model/QuestMatcher.h"
#include "ecs/model/quest/Progress.h"
#include "quests/QuestExtensions.h"

namespace quests {

UpdateQuestProgressSystem::UpdateQuestProgressSystem(ecs::QuestContext& quest,
                                                     IQuestPersistenceService& records)
    : RequestSystem(quest, ecs::QuestMatcher::UpdateQuestProgress()), _quest(quest), _records(records) {}

void UpdateQuestProgressSystem::CarryOut(const Request& request) {
  ecs::QuestEntity* const quest = GetQuestById(_quest, request.QuestId);
  if (!quest) return;
  ecs::QuestProgress progress = quest->progress().Value;
  // The request carries a step, not a new value: 2 of 5 with a step of 3 becomes 5 of 5.
  progress.CurrentValue += request.AddCurrentValue;
  quest->ReplaceProgress(progress);
  ecs::TellProgress(*quest, progress);  // this context has no event system
  _records.SetQuestProgress(request.QuestId, progress);
}

}  // namespace quests
