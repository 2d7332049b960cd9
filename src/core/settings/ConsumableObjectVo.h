#pragma once

#include "core/settings/MayMiss.h"
#include "ecs/model/ObjectType.h"

namespace core::settings {

// What it changes when the player eats, drinks or applies it.
struct ConsumableObjectVo {
  ecs::ObjectType Type{};
  float Health = 0;
  float Hunger = 0;
  float Thirst = 0;
};
MAY_MISS(ConsumableObjectVo, Health, Hunger, Thirst)
DESCRIBE(ConsumableObjectVo, Type, Health, Hunger, Thirst)

}  // namespace core::settings
