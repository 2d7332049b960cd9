#pragma once

#include "ecs/model/EEnemyType.h"
#include "engine/base/Vector.h"

namespace ecs {
class GameEntity;
}

namespace game::world {

// What several of the enemies' tasks ask and do alike.
class IAiService {
 public:
  virtual ~IAiService() = default;
  // Alive, and on the sand: nobody follows the player onto a floor.
  virtual bool IsTargetAvailable(const ecs::GameEntity& target) = 0;
  // False for somebody without a weapon.
  virtual bool IsTargetInAttackDistance(const ecs::GameEntity& attacker, float distanceToTargetSqr) = 0;
  virtual bool IsTargetInAttackAngle(const ecs::GameEntity& attacker, engine::Vector3 targetDirection) = 0;
  virtual void LookToTarget(ecs::GameEntity& attacker, const ecs::GameEntity& target) = 0;  // a little more
  virtual bool HasAiWithEnemyType(ecs::EEnemyType enemyType) = 0;                           // a living one
};

}  // namespace game::world
