#pragma once

#include "quests/builders/AQuestBuilder.h"

namespace quests {

// Completed by entering an oasis, or by taking the letter that awaits the player there. What he has done
// before counts.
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
