#pragma once

#include "quests/builders/AQuestBuilder.h"

// What is to be found in the crates of an oasis.
namespace quests {

class DropContainerQuest : public AQuestBuilder {
 public:
  using AQuestBuilder::AQuestBuilder;
  bool VerifyQuestItem(const ecs::GameEntity& entity) override;
};

class ObtainItemFromDropContainerQb : public DropContainerQuest {
 public:
  using DropContainerQuest::DropContainerQuest;

  std::shared_ptr<IGameQuestCondition> BuildCompleteCondition() override;
  bool AsksFor(ecs::ObjectType type) const override;
  ecs::EntitySet<ecs::GameEntity> GetGroupForQuestItems() override;
  std::vector<ecs::GameEntity*> GetAllQuestItems() override;
};

class ObtainMultipleItemsFromDropContainerQb : public DropContainerQuest {
 public:
  using DropContainerQuest::DropContainerQuest;

  std::shared_ptr<IGameQuestCondition> BuildCompleteCondition() override;
  bool AsksFor(ecs::ObjectType type) const override;
  ecs::EntitySet<ecs::GameEntity> GetGroupForQuestItems() override;
  std::vector<ecs::GameEntity*> GetAllQuestItems() override;
};

// Open one certain crate: the one that stands nearest to a point of the oasis.
// The crate costs nothing to open: it may be a locked one, and each time that the oasis comes it is another.
class OpenDropContainerQb : public DropContainerQuest {
 public:
  OpenDropContainerQb(const core::settings::MissionQuestVo& quest, const QuestWorld& world);

  std::shared_ptr<IGameQuestCondition> BuildCompleteCondition() override;
  ecs::EntitySet<ecs::GameEntity> GetGroupForQuestItems() override;
  std::vector<ecs::GameEntity*> GetAllQuestItems() override;

 private:
  ecs::GameEntity* FindDropContainer() const;
};

}  // namespace quests
