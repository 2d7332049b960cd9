#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/SetMarkerToAllQuestItems.h"
#include "ecs/runtime/RequestSystem.h"

// Set the Marked component on the things of each running quest, which gives them markers on the screen.
namespace quests {

class IQuestBuilder;

class SetMarkerToAllQuestItemsSystem
    : public ecs::RequestSystem<&ecs::QuestEntity::setMarkerToAllQuestItems> {
 public:
  SetMarkerToAllQuestItemsSystem(ecs::QuestContext& quest, ecs::GameContext& game);

 protected:
  void CarryOut(const Request& request) override;

 private:
  void Mark(IQuestBuilder& builder);  // what it asks for at present, and nothing else
  void Unmark(const IQuestBuilder& builder, const std::vector<ecs::GameEntity*>& except);

  ecs::QuestContext& _quest;
  ecs::EntitySet<ecs::GameEntity> _marked;
};

// Marks things that appear while their quest runs.
class AddNewObjectToCurrentQuestMarkersSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  AddNewObjectToCurrentQuestMarkersSystem(ecs::GameContext& game, ecs::QuestContext& quest);

 protected:
  bool Filter(ecs::GameEntity& entity) override {
    return entity.hasLink() && entity.hasUid() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> entities) override;

 private:
  ecs::QuestContext& _quest;
};

}  // namespace quests
