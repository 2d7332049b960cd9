#pragma once

#include <string>
#include <vector>

namespace core {

// The names of the windows that are open.
class IOpenWindows {
 public:
  virtual ~IOpenWindows() = default;
  virtual std::vector<std::string> WindowNames() const = 0;  // the topmost first
};

}  // namespace core
