#pragma once

#include "quests/builders/AQuestBuilder.h"

namespace quests {

// Pick up a thing that lies about. The first one will do. Of the nearest, Count are shown.
class CollectLootQb : public AQuestBuilder {
 public:
  using AQuestBuilder::AQuestBuilder;

  std::shared_ptr<IGameQuestCondition> BuildCompleteCondition() override;
  ecs::EntitySet<ecs::GameEntity> GetGroupForQuestItems() override;
  bool VerifyQuestItem(const ecs::GameEntity& entity) override;
  std::vector<ecs::GameEntity*> GetAllQuestItems() override;
  int GetTotalQuestProgress() const override { return Quest.CollectLootQb->Count; }
};

}  // namespace quests
