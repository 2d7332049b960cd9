#pragma once

#include <string>

namespace quests {

// Prepares a place each time that its quest starts there.
class IPreStartAction {
 public:
  virtual ~IPreStartAction() = default;
  virtual void Execute(const std::string& locationName) = 0;
};

}  // namespace quests
