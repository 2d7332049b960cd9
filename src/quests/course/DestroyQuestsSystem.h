#pragma once

#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/quest/DestroyQuests.h"
#include "ecs/runtime/RequestSystem.h"

namespace quests {

// Destroys the quests of a mission that is over. The stored records stay.
class DestroyQuestsSystem : public ecs::RequestSystem<&ecs::QuestEntity::destroyQuests> {
 public:
  DestroyQuestsSystem(ecs::QuestContext& quest, ecs::MissionContext& mission);

 protected:
  void CarryOut(const Request& request) override;

 private:
  ecs::QuestContext& _quest;
  ecs::MissionContext& _mission;
};

}  // namespace quests
