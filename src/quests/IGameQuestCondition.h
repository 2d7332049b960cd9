#pragma once

#include <cstdint>

namespace quests {

// Waits until a quest's goal is reached, and then requests its completion.
class IGameQuestCondition {
 public:
  virtual ~IGameQuestCondition() = default;
  virtual void Configure(std::int64_t questId) = 0;  // the quest starts, maybe not for the first time
  virtual void Clear() = 0;                          // it waits no longer
};

}  // namespace quests
