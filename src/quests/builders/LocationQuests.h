#pragma once

#include "quests/builders/AQuestBuilder.h"

namespace quests {

// Completed by entering an oasis, or at once when the player is there or has taken the letter that it leads
// to.
class EnterLocationQb : public AQuestBuilder {
 public:
  using AQuestBuilder::AQuestBuilder;

  std::shared_ptr<IGameQuestCondition> BuildCompleteCondition() override;
  ecs::EntitySet<ecs::GameEntity> GetGroupForQuestItems() override;
  bool VerifyQuestItem(const ecs::GameEntity& entity) override;
  std::vector<ecs::GameEntity*> GetAllQuestItems() override;
};

// Leave no enemy of an oasis alive. Seekers belong to no oasis.
class KillAllHostilesInLocationQb : public AQuestBuilder {
 public:
  using AQuestBuilder::AQuestBuilder;

  std::shared_ptr<IGameQuestCondition> BuildCompleteCondition() override;
  ecs::EntitySet<ecs::GameEntity> GetGroupForQuestItems() override;
  bool VerifyQuestItem(const ecs::GameEntity& entity) override;
  std::vector<ecs::GameEntity*> GetAllQuestItems() override;
};

}  // namespace quests
