#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace ecs {

// So many of one kind: an ingredient, a product, a thing that a new player owns.
struct ItemVo {
  ObjectType Type{};
  int Count = 0;

  bool operator==(const ItemVo&) const = default;
};
DESCRIBE(ItemVo, Type, Count)

}  // namespace ecs
