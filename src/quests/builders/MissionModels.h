/*
 * Keeps the models of missions by id, with the world that each of them gets when it is built.
 */
#pragma once

#include <map>

#include "core/settings/IMissionBase.h"
#include "quests/IMissionModels.h"
#include "quests/builders/MissionModel.h"

namespace quests {

class MissionModels : public IMissionModels {
 public:
  // The braces fill QuestWorld by position, so the arguments must follow the order of its fields.
  MissionModels(const core::settings::IMissionBase& missions, ecs::GameContext& game,
                ecs::MatchContext& match, ecs::QuestContext& quest, ecs::MissionContext& mission,
                ecs::ActionContext& action, ecs::SignalContext& signal, engine::compose::SignalBus& signals,
                IQuestPersistenceService& records)
      : _missions(missions), _world{game, match, quest, mission, action, signal, signals, records} {}

  IMissionModel& GetMissionModelById(std::int64_t missionId) override;

 private:
  const core::settings::IMissionBase& _missions;
  const QuestWorld _world;
  // A map leaves its elements in place when it grows, so the references given out stay good as
  // long as nothing is erased.
  std::map<std::int64_t, MissionModel> _models;
};

}  // namespace quests
