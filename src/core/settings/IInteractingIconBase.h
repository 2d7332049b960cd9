#pragma once

#include <string>

#include "ecs/model/InteractInfo.h"

namespace core::settings {

// The names of the signs that say what a press of the interact button does.
class IInteractingIconBase {
 public:
  virtual ~IInteractingIconBase() = default;
  virtual const std::string& Get(ecs::InteractType type) const = 0;  // on the button; throws when it has none
  // In the crosshair. Empty when it has none.
  virtual std::string GetAimable(ecs::InteractType type) const = 0;
};

}  // namespace core::settings
