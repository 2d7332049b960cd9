/*
 * Minimal missions and quests for tests of code that works through IMissionModel and
 * IQuestBuilder. Most answers are fixed and empty; a test sets only the number or the place, and
 * may fill the open fields of a mission.
 */
#pragma once

#include "engine/base/Errors.h"
#include "quests/IMissionModel.h"
#include "quests/IQuestBuilder.h"

namespace quests {

// A mission of which only the number matters.
struct MissionSketch : IMissionModel {
  explicit MissionSketch(std::int64_t id) : Number(id) {}
  std::int64_t Id() const override { return Number; }
  const std::vector<ecs::RewardVo>& Rewards() const override { return Given; }
  const std::vector<IQuestBuilder*>& QuestBuilders() const override { return Builders; }
  // There is no object to return a reference to, so a test that comes to need texts stops here
  // with an error.
  const core::settings::MissionTexts& Texts() const override { throw engine::Error("has none"); }
  const std::string& Name() const override { return Title; }

  std::int64_t Number;
  std::vector<ecs::RewardVo> Given;
  // Plain pointers that the mission does not delete; whoever adds a builder keeps it alive.
  std::vector<IQuestBuilder*> Builders;
  std::string Title = "Mission";
};

// A quest of which only the place matters.
struct QuestSketch : IQuestBuilder {
  explicit QuestSketch(std::string location) : Location(std::move(location)) {}
  // The same for every sketch, so quests have to be told apart by their entity or their place.
  std::int64_t Id() const override { return 0; }
  const std::string& LocationName() const override { return Location; }
  ecs::MarkerInfo MarkerInfo() const override { return {}; }
  std::string Description() const override { return ""; }
  std::vector<ICompleteAction*> CompleteActions() const override { return {}; }
  std::vector<IPreStartAction*> PreStartActions() const override { return {}; }
  std::shared_ptr<IGameQuestCondition> BuildCompleteCondition() override { return nullptr; }
  ecs::EntitySet<ecs::GameEntity> GetGroupForQuestItems() override { throw engine::Error("has none"); }
  bool VerifyQuestItem(const ecs::GameEntity&) override { return false; }
  bool AsksFor(ecs::ObjectType) const override { return false; }
  std::vector<ecs::GameEntity*> GetAllQuestItems() override { return {}; }
  int GetTotalQuestProgress() const override { return 0; }
  // Name and place are the same string, returned by reference and valid as long as the sketch
  // lives.
  const std::string& Name() const override { return Location; }

  std::string Location;
};

}  // namespace quests
