#pragma once

#include <vector>

#include "ecs/model/ItemSources.h"
#include "ecs/model/ObjectType.h"
#include "quests/builders/AGameQuestCondition.h"

namespace quests {

// Something comes into the player's bag from where the quest wants it to come: not from a chest of his own.
class AnItemCondition : public AGameQuestCondition {
 protected:
  AnItemCondition(const QuestWorld& world, ecs::ItemToContainerSource source)
      : AGameQuestCondition(world), _source(source) {}

  virtual void OnObtained(ecs::ObjectType objectType) = 0;

 private:
  engine::Subscription Listen() final;

  const ecs::ItemToContainerSource _source;
};

class ObtainItemCondition : public AnItemCondition {
 public:
  ObtainItemCondition(const QuestWorld& world, ecs::ItemToContainerSource source, ecs::ObjectType objectType)
      : AnItemCondition(world, source), _objectType(objectType) {}

 protected:
  void OnObtained(ecs::ObjectType objectType) override;

 private:
  const ecs::ObjectType _objectType;
};

// Completed when all of the items have been found, in any order, maybe with a restart in between.
class ObtainMultipleItemsCondition : public AnItemCondition {
 public:
  ObtainMultipleItemsCondition(const QuestWorld& world, ecs::ItemToContainerSource source,
                               std::vector<ecs::ObjectType> objectTypes)
      : AnItemCondition(world, source), _wanted(std::move(objectTypes)) {}

 protected:
  void OnObtained(ecs::ObjectType objectType) override;
  bool AlreadyCompleted() const override;

 private:
  const std::vector<ecs::ObjectType> _wanted;
};

}  // namespace quests
