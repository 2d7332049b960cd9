#pragma once

#include "core/settings/MayMiss.h"
#include "ecs/model/ObjectType.h"

namespace core::settings {

// A ranged weapon wears with every attack, the others only when they hit.
ENUM(EAttackType, Melee = 0, Range = 1)

struct WeaponVo {
  ecs::ObjectType Type{};
  EAttackType AttackType{};
  float Damage = 0;  // of one shot
  float MaxAttackDistance = 0;
  float ReloadTimeSec = 0;
  float Spread = 0;
  int Count = 1;  // shots of one attack
};
MAY_MISS(WeaponVo, Spread, Count)
DESCRIBE(WeaponVo, Type, AttackType, Damage, MaxAttackDistance, ReloadTimeSec, Spread, Count)

}  // namespace core::settings
