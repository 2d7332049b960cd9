#pragma once

#include <vector>

#include "ecs/model/FpsData.h"

namespace game::world {

class IFpsService {
 public:
  virtual ~IFpsService() = default;
  virtual ecs::FpsData CalcMatchFpsData(const std::vector<float>& fpsList) const = 0;
  virtual float GetFps() const = 0;  // of this frame; infinite while time stands still
};

}  // namespace game::world
