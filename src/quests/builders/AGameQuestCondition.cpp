/*
 * Ties a condition to its quest by id alone and looks the entity up whenever it is needed.
 * Progress and completion are asked for through new entities in the quest context, and the status
 * of the quest is not touched here.
 */
#include "quests/builders/AGameQuestCondition.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/quest/CompleteQuest.h"
#include "ecs/model/quest/Progress.h"
#include "ecs/model/quest/QuestStatus.h"
#include "ecs/model/quest/UpdateQuestProgress.h"
#include "engine/base/Log.h"
#include "quests/QuestExtensions.h"

namespace quests {

void AGameQuestCondition::Configure(std::int64_t questId) {
  // Set first, since AlreadyCompleted and Complete work with this id.
  _questId = questId;
  if (AlreadyCompleted()) {
    if (const ecs::QuestEntity* const quest = GetQuestById(World.Quest, questId)) {
      const ecs::QuestProgress progress = quest->progress().Value;
      // Carries only what is missing: at 1 of 3 it is 2.
      World.Quest.CreateEntity().AddUpdateQuestProgress(questId, progress.TotalValue - progress.CurrentValue);
      Complete();
    } else {
      engine::LogError("[AGameQuestCondition] quest with id " + std::to_string(questId) + " does not exist.");
    }
  }
  _signals = Listen();
}

// Reads the status of the entity, so it is still false while a request made by Complete waits to
// be carried out.
bool AGameQuestCondition::Completed() const {
  const ecs::QuestEntity* const quest = GetQuestById(World.Quest, _questId);
  return quest && quest->questStatus().Value == ecs::EQuestStatus::Completed;
}

void AGameQuestCondition::Complete() {
  if (const ecs::QuestEntity* const quest = GetQuestById(World.Quest, _questId))
    World.Quest.CreateEntity().AddCompleteQuest(quest->uid().Value);
  Clear();
}

}  // namespace quests
