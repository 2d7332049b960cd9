/*
 * Owns the quest builders of one mission and answers questions about its id, name, texts and
 * rewards straight from the settings.
 */
#pragma once

#include "core/settings/MissionVo.h"
#include "quests/IMissionModel.h"
#include "quests/builders/QuestWorld.h"

namespace quests {

// A mission of the settings, with quests that can be played.
class MissionModel : public IMissionModel {
 public:
  MissionModel(const core::settings::MissionVo& mission, const QuestWorld& world);
  ~MissionModel() override;

  std::int64_t Id() const override { return _mission.Id; }
  const std::vector<ecs::RewardVo>& Rewards() const override { return _mission.Rewards; }
  const std::vector<IQuestBuilder*>& QuestBuilders() const override { return _questBuilders; }
  const core::settings::MissionTexts& Texts() const override { return _mission.Texts; }
  const std::string& Name() const override { return _mission.Name; }

 private:
  // Not a copy: the settings must outlive the model.
  const core::settings::MissionVo& _mission;
  std::vector<std::unique_ptr<IQuestBuilder>> _quests;
  // The same builders as in _quests and in the same order, but not owned. Whoever adds to one has
  // to add to the other.
  std::vector<IQuestBuilder*> _questBuilders;
};

}  // namespace quests
