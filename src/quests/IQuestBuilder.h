#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "ecs/model/GameContext.h"
#include "ecs/model/MarkerInfo.h"

namespace engine::compose {
class Container;
}

namespace quests {

class ICompleteAction;
class IGameQuestCondition;
class IPreStartAction;

// What a quest asks for, and where. The mission that it belongs to says so.
class IQuestBuilder {
 public:
  virtual ~IQuestBuilder() = default;
  virtual std::int64_t Id() const = 0;  // of its own among all missions
  virtual const std::string& LocationName() const = 0;
  virtual const ecs::MarkerInfo& MarkerInfo() const = 0;
  virtual std::string Description() const = 0;
  virtual const std::vector<ICompleteAction*>& CompleteActions() const = 0;
  virtual const std::vector<IPreStartAction*>& PreStartActions() const = 0;
  virtual std::shared_ptr<IGameQuestCondition> BuildCompleteCondition(
      engine::compose::Container& container) = 0;
  virtual ecs::EntitySet<ecs::GameEntity> GetGroupForQuestItems(ecs::GameContext& game) = 0;
  virtual bool VerifyQuestItem(const ecs::GameEntity& entity, ecs::GameContext& game) = 0;
  virtual std::vector<ecs::GameEntity*> GetAllQuestItems(engine::compose::Container& container) = 0;
  virtual int GetTotalQuestProgress(engine::compose::Container& container) = 0;
  virtual const std::string& Name() const = 0;
};

}  // namespace quests
