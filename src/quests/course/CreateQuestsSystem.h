/*
 * Takes createQuests requests and makes quests from them, working across the quest and mission
 * contexts, a source of uids and the store of quest records. CarryOut is the entry for a request;
 * Create and RecordOf both work from a quest's builder together with the id of the mission.
 */
#pragma once

#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/quest/CreateQuests.h"
#include "ecs/runtime/RequestSystem.h"
#include "quests/IQuestPersistenceService.h"

namespace quests {

class IQuestBuilder;

// Creates the quests of a mission with their stored status and progress.
class CreateQuestsSystem : public ecs::RequestSystem<&ecs::QuestEntity::createQuests> {
 public:
  CreateQuestsSystem(ecs::QuestContext& quest, ecs::MissionContext& mission, ecs::UidGenerator& uids,
                     IQuestPersistenceService& records);

 protected:
  void CarryOut(const Request& request) override;

 private:
  void Create(IQuestBuilder& builder, ecs::Uid missionUid, std::int64_t missionId);
  PersistenceQuest RecordOf(const IQuestBuilder& builder, std::int64_t missionId);

  ecs::QuestContext& _quest;
  ecs::MissionContext& _mission;
  ecs::UidGenerator& _uids;
  IQuestPersistenceService& _records;
};

}  // namespace quests
