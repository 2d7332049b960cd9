#pragma once

#include <string>
#include <vector>

namespace core {

// What the player has before him, for those who need no more than the names.
class IOpenWindows {
 public:
  virtual ~IOpenWindows() = default;
  virtual std::vector<std::string> WindowNames() const = 0;  // the topmost first
};

}  // namespace core
