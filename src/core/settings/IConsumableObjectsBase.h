#pragma once

#include "core/settings/ConsumableObjectVo.h"

namespace core::settings {

class IConsumableObjectsBase {
 public:
  virtual ~IConsumableObjectsBase() = default;
  virtual const ConsumableObjectVo& GetConsumable(ecs::ObjectType type) const = 0;  // throws for other things
};

}  // namespace core::settings
