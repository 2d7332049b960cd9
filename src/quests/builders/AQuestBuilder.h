#pragma once

#include "core/settings/MissionVo.h"
#include "quests/IQuestBuilder.h"
#include "quests/builders/QuestWorld.h"

namespace quests {

// A quest of the settings. Each kind of quest is a derived class whose name ends with Qb.
class AQuestBuilder : public IQuestBuilder {
 public:
  AQuestBuilder(const core::settings::MissionQuestVo& quest, const QuestWorld& world);
  ~AQuestBuilder() override;

  std::int64_t Id() const override { return Quest.Id; }
  const std::string& LocationName() const override { return Quest.LocationName; }
  ecs::MarkerInfo MarkerInfo() const override;
  std::string Description() const override;
  std::vector<ICompleteAction*> CompleteActions() const override;
  std::vector<IPreStartAction*> PreStartActions() const override;
  bool AsksFor(ecs::ObjectType) const override { return false; }
  int GetTotalQuestProgress() const override { return 0; }
  const std::string& Name() const override { return Quest.Name; }

  // They run in this order.
  void Add(std::unique_ptr<ICompleteAction> action);
  void Add(std::unique_ptr<IPreStartAction> action);

 protected:
  const core::settings::MissionQuestVo& Quest;
  const QuestWorld World;

 private:
  std::vector<std::unique_ptr<ICompleteAction>> _completeActions;
  std::vector<std::unique_ptr<IPreStartAction>> _preStartActions;
};

}  // namespace quests
