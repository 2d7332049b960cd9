/*
 * Finds quest entities by walking the group of quests, either one by its id or those that run.
 */
#include "quests/QuestExtensions.h"

#include "ecs/model/QuestContext.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/common/IdLong.h"
#include "ecs/model/quest/QuestStatus.h"

namespace quests {

using ecs::QuestMatcher;

ecs::QuestEntity* GetQuestById(ecs::QuestContext& quests, std::int64_t questId) {
  for (ecs::QuestEntity& quest : quests.GetGroup(QuestMatcher::Quest()))
    if (quest.idLong().Value == questId) return &quest;
  return nullptr;
}

// The vector is a snapshot of its own, so a caller may change the status of the quests while he
// goes through it.
std::vector<ecs::QuestEntity*> GetRunningQuests(ecs::QuestContext& quests) {
  std::vector<ecs::QuestEntity*> running;
  for (ecs::QuestEntity& quest : quests.GetGroup(QuestMatcher::Quest()))
    if (quest.questStatus().Value == ecs::EQuestStatus::Running && !quest.isDestroyed())
      running.push_back(&quest);
  return running;
}

}  // namespace quests
