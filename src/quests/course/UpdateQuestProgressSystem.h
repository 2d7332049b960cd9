/*
 * Declares the system that raises the progress of one quest by the amount in the request and
 * stores it; completing the quest is not its task.
 */
#pragma once

#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/UpdateQuestProgress.h"
#include "ecs/runtime/RequestSystem.h"
#include "quests/IQuestPersistenceService.h"

namespace quests {

class UpdateQuestProgressSystem : public ecs::RequestSystem<&ecs::QuestEntity::updateQuestProgress> {
 public:
  UpdateQuestProgressSystem(ecs::QuestContext& quest, IQuestPersistenceService& records);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::QuestContext& _quest;
  IQuestPersistenceService& _records;
};

}  // namespace quests
