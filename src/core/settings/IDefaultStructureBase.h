#pragma once

#include <vector>

#include "core/settings/IPatcher.h"
#include "core/settings/MayMiss.h"
#include "ecs/model/ConstructionPlace.h"
#include "ecs/model/ObjectType.h"

namespace core::settings {

struct DefaultStructureVo {
  ecs::ObjectType Type{};
  ecs::ConstructionPlace Place;
  int Angle = 0;
};
MAY_MISS(DefaultStructureVo, Angle)
DESCRIBE(DefaultStructureVo, Type, Place, Angle)

// What stands on the deck when a new game begins.
class IDefaultStructureBase : public IPatcher {
 public:
  virtual const std::vector<DefaultStructureVo>& Structures() const = 0;
};

}  // namespace core::settings
