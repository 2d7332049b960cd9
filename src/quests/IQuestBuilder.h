#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "ecs/model/GameContext.h"
#include "ecs/model/MarkerInfo.h"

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
  virtual ecs::MarkerInfo MarkerInfo() const = 0;  // of its items
  virtual std::string Description() const = 0;
  virtual std::vector<ICompleteAction*> CompleteActions() const = 0;
  virtual std::vector<IPreStartAction*> PreStartActions() const = 0;
  virtual std::shared_ptr<IGameQuestCondition> BuildCompleteCondition() = 0;

  virtual bool AsksFor(ecs::ObjectType type) const = 0;  // in a crate, at present

  // The items are the things that get markers.
  virtual ecs::EntitySet<ecs::GameEntity> GetGroupForQuestItems() = 0;  // what can be one
  virtual bool VerifyQuestItem(const ecs::GameEntity& entity) = 0;      // whether one of that group is
  virtual std::vector<ecs::GameEntity*> GetAllQuestItems() = 0;         // those that are to be marked now
  virtual int GetTotalQuestProgress() const = 0;                        // 0 when there is nothing to count
  virtual const std::string& Name() const = 0;
};

}  // namespace quests
