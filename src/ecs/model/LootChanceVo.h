#pragma once

#include <vector>

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace ecs {

// One entry of a list from which something is drawn, the more often the greater its weight.
struct LootChanceVo {
  ecs::ObjectType Type{};
  float Weight = 0;

  bool operator==(const LootChanceVo&) const = default;
};
DESCRIBE(LootChanceVo, Type, Weight)

}  // namespace ecs
