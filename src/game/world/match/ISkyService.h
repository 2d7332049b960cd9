#pragma once

#include <string>

namespace game::world {

class ISkyService {
 public:
  virtual ~ISkyService() = default;
  virtual void SetSky(const std::string& name) = 0;  // throws when there is no such material
};

}  // namespace game::world
