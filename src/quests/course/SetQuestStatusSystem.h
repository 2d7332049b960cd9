#pragma once

#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "quests/IQuestPersistenceService.h"

namespace quests {

// Stores a quest's status and fires its signals once a frame, with the last status of that frame.
class SetQuestStatusSystem : public engine::entities::ReactiveSystem<ecs::QuestEntity> {
 public:
  SetQuestStatusSystem(ecs::QuestContext& quest, ecs::MissionContext& mission,
                       IQuestPersistenceService& records, engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::QuestEntity& quest) override {
    return quest.isQuest() && quest.isStatusUpdated() && quest.hasQuestStatus() && !quest.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::QuestEntity> quests) override;

 private:
  void Tell(const ecs::QuestEntity& quest);

  ecs::MissionContext& _mission;
  IQuestPersistenceService& _records;
  engine::compose::SignalBus& _signals;
};

}  // namespace quests
