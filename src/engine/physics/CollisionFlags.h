#pragma once

#include "engine/base/EnumNames.h"

namespace engine::physics {

// Where a walking body touched something during one move. Several at once are added up with "|".
ENUM(CollisionFlags, None = 0, Sides = 1, Above = 2, Below = 4)

constexpr CollisionFlags operator|(CollisionFlags a, CollisionFlags b) {
  return static_cast<CollisionFlags>(static_cast<int>(a) | static_cast<int>(b));
}
constexpr bool Has(CollisionFlags flags, CollisionFlags one) {
  return (static_cast<int>(flags) & static_cast<int>(one)) != 0;
}

}  // namespace engine::physics
