#pragma once

namespace quests {

// Runs when its quest is completed.
class ICompleteAction {
 public:
  virtual ~ICompleteAction() = default;
  virtual void Execute() = 0;
};

}  // namespace quests
