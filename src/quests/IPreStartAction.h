#pragma once

#include <string>

namespace quests {

// Gets a place ready for its quest, each time that the quest starts there.
class IPreStartAction {
 public:
  virtual ~IPreStartAction() = default;
  virtual void Execute(const std::string& locationName) = 0;
};

}  // namespace quests
