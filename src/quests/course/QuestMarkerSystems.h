#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/SetMarkerToAllQuestItems.h"
#include "ecs/runtime/RequestSystem.h"

// The player is shown where the things of his quest are: they are Marked, and the markers on the screen
// follow.
namespace quests {

class SetMarkerToAllQuestItemsSystem
    : public ecs::RequestSystem<&ecs::QuestEntity::setMarkerToAllQuestItems> {
 public:
  SetMarkerToAllQuestItemsSystem(ecs::QuestContext& quest, ecs::GameContext& game);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::QuestContext& _quest;
  ecs::EntitySet<ecs::GameEntity> _marked;
};

// What comes into sight while the quest runs.
class AddNewObjectToCurrentQuestMarkersSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  AddNewObjectToCurrentQuestMarkersSystem(ecs::GameContext& game, ecs::QuestContext& quest);

 protected:
  bool Filter(ecs::GameEntity& entity) override {
    return entity.hasLink() && entity.hasUid() && entity.hasPosition() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> entities) override;

 private:
  ecs::QuestContext& _quest;
};

}  // namespace quests
