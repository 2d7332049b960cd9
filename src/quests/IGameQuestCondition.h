#pragma once

#include <cstdint>

namespace quests {

// Waits for what a quest asks, and asks for its completion then.
class IGameQuestCondition {
 public:
  virtual ~IGameQuestCondition() = default;
  virtual void Configure(std::int64_t questId) = 0;  // the quest starts, maybe not for the first time
  virtual void Clear() = 0;                          // it waits no longer
};

}  // namespace quests
