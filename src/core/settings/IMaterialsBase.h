#pragma once

#include <string>

namespace core::settings {

// The materials that the game asks for by name: skies, and the rims of what is aimed at.
class IMaterialsBase {
 public:
  virtual ~IMaterialsBase() = default;
  virtual const std::string& Get(const std::string& name) const = 0;  // throws when there is no such material
};

}  // namespace core::settings
