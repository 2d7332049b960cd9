/*
 * Brings the stored missions back as entities at the start. Initialize hands each record to Resume
 * under a guard, and Resume calls LeadToLetter before it creates the entity. A record that is
 * Running also gets a request for activation, which picks the quest to go on with.
 */
#pragma once

#include "core/settings/IMissionBase.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/UidGenerator.h"
#include "engine/entities/Systems.h"
#include "quests/IMissionModels.h"
#include "quests/IMissionPersistenceService.h"
#include "quests/IQuestPersistenceService.h"

namespace quests {

// Creates the missions that the player has begun, also in a new game.
class InitializeMissionsSystem : public engine::entities::IInitializeSystem {
 public:
  InitializeMissionsSystem(ecs::MissionContext& mission, ecs::UidGenerator& uids, IMissionModels& models,
                           const core::settings::IMissionBase& settings, IMissionPersistenceService& records,
                           IQuestPersistenceService& quests)
      : _mission(mission),
        _uids(uids),
        _models(models),
        _settings(settings),
        _records(records),
        _quests(quests) {}

  void Initialize() override;

 private:
  void Resume(const PersistenceMission& record);
  // Acts on a completed mission whose last quest names a letter mission without a record, and
  // stores that quest and the mission as Running.
  void LeadToLetter(const PersistenceMission& record);

  ecs::MissionContext& _mission;
  ecs::UidGenerator& _uids;
  IMissionModels& _models;
  const core::settings::IMissionBase& _settings;
  IMissionPersistenceService& _records;
  IQuestPersistenceService& _quests;
};

}  // namespace quests
