#pragma once

#include "ecs/model/EEnemyType.h"
#include "engine/base/Vector.h"

namespace ecs {
class GameEntity;
}

namespace game::world {

// Functions that several enemy tasks share.
class IAiService {
 public:
  virtual ~IAiService() = default;
  // True while the target is alive and on the sand. Enemies do not follow the player onto a floor.
  virtual bool IsTargetAvailable(const ecs::GameEntity& target) = 0;
  // False for an enemy without a weapon.
  virtual bool IsTargetInAttackDistance(const ecs::GameEntity& attacker, float distanceToTargetSqr) = 0;
  virtual bool IsTargetInAttackAngle(const ecs::GameEntity& attacker, engine::Vector3 targetDirection) = 0;
  virtual void LookToTarget(ecs::GameEntity& attacker, const ecs::GameEntity& target) = 0;  // by one step
  virtual bool HasAiWithEnemyType(ecs::EEnemyType enemyType) = 0;                           // a living one
};

}  // namespace game::world
