#pragma once

namespace quests {

// Happens when its quest is done.
class ICompleteAction {
 public:
  virtual ~ICompleteAction() = default;
  virtual void Execute() = 0;
};

}  // namespace quests
