/*
 * Offers the shared enemy functions on top of the clock and a group of all typed enemies.
 */
#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/model/GameContext.h"
#include "game/world/enemies/IAiService.h"

namespace game::world {

class AiService : public IAiService {
 public:
  AiService(ecs::GameContext& game, core::ITimeProvider& timeProvider);

  bool IsTargetAvailable(const ecs::GameEntity& target) override;
  // Takes the squared distance: for a target 3 m away, pass 9.
  bool IsTargetInAttackDistance(const ecs::GameEntity& attacker, float distanceToTargetSqr) override;
  bool IsTargetInAttackAngle(const ecs::GameEntity& attacker, engine::Vector3 targetDirection) override;
  // One call covers only part of the turn, so a task must repeat it in each frame.
  void LookToTarget(ecs::GameEntity& attacker, const ecs::GameEntity& target) override;
  bool HasAiWithEnemyType(ecs::EEnemyType enemyType) override;

 private:
  core::ITimeProvider& _timeProvider;
  ecs::EntitySet<ecs::GameEntity> _enemies;
};

}  // namespace game::world
