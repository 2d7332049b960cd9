#pragma once

#include <string>

namespace core::settings {

// The templates that entities may be made from by name. Such a name can come from a saved game, so it is
// looked up here before it becomes a file's.
class IPrefabsBase {
 public:
  virtual ~IPrefabsBase() = default;
  virtual const std::string& Get(const std::string& name) const = 0;  // throws when there is no such template
};

}  // namespace core::settings
