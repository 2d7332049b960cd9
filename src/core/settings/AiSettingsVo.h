#pragma once

#include "core/services/Range.h"
#include "ecs/model/EEnemyType.h"
#include "ecs/model/ObjectType.h"

namespace core::settings {

struct AiSettingsVo {
  ecs::EEnemyType EnemyType = ecs::EEnemyType::Seeker;
  ecs::ObjectType WeaponType{};       // with None it does no damage
  float AppearNoise = 0;              // at which it takes notice, and the Seeker comes up
  float WaitTargetAvailableTime = 0;  // seconds
  float MaxHealth = 0;
  float LookHeight = 0;        // from where it strikes
  float AggressiveRadius = 0;  // in which it sees the player
  float LookAngle = 0;         // half of what it sees, in degrees
  float IdleChance = 0;
  Range WanderRange;  // metres from home
  Range IdleRange;    // seconds
};
DESCRIBE(AiSettingsVo, EnemyType, WeaponType, AppearNoise, WaitTargetAvailableTime, MaxHealth, LookHeight,
         AggressiveRadius, LookAngle, IdleChance, WanderRange, IdleRange)

}  // namespace core::settings
