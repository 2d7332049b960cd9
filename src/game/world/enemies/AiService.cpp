/*
 * Answers what enemy tasks ask about a target, such as whether it can be reached and whether the
 * enemy faces it, and turns the enemy towards it. Distances are compared as squares and directions
 * without their height.
 */
#include "game/world/enemies/AiService.h"

#include "core/settings/WeaponVo.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Weapon.h"

namespace game::world {

using engine::Quaternion;
using engine::Vector3;

namespace {

constexpr float AttackAngle = 5;  // degrees
// In a frame of 0.02 s the turn covers 0.02 * 10 = 0.2 of what is left, about 18 of 90 degrees, so
// it slows down towards the end.
constexpr float TurnSpeed = 10;   // share of the remaining angle, a second

}  // namespace

AiService::AiService(ecs::GameContext& game, core::ITimeProvider& timeProvider)
    : _timeProvider(timeProvider),
      _enemies(
          game.GetGroup(ecs::GameMatcher::AllOf(ecs::GameMatcher::Ai(), ecs::GameMatcher::EnemyType()))) {}

bool AiService::IsTargetAvailable(const ecs::GameEntity& target) {
  return target.isOnGround() && !target.isPlayerDead();
}

bool AiService::IsTargetInAttackDistance(const ecs::GameEntity& attacker, float distanceToTargetSqr) {
  if (!attacker.hasWeapon()) return false;
  const float reach = attacker.weapon().Value->MaxAttackDistance;
  // Saves a square root. The limit itself counts: a reach of 2 accepts a squared distance of 4.
  return distanceToTargetSqr <= reach * reach;
}

bool AiService::IsTargetInAttackAngle(const ecs::GameEntity& attacker, Vector3 targetDirection) {
  return Angle(attacker.lookDirection().Value.Flat(), targetDirection.Flat()) < AttackAngle;
}

void AiService::LookToTarget(ecs::GameEntity& attacker, const ecs::GameEntity& target) {
  // Flat, so that the enemy stays upright when the target is higher or lower.
  const Vector3 way = (target.position().Value - attacker.position().Value).Flat();
  attacker.ReplaceRotation(
      Lerp(attacker.rotation().Value, Quaternion::LookRotation(way), _timeProvider.DeltaTime() * TurnSpeed));
}

bool AiService::HasAiWithEnemyType(ecs::EEnemyType enemyType) {
  // The group asks only for Ai and EnemyType, so dead and destroyed enemies are still in it and
  // must be skipped here.
  for (const ecs::GameEntity& enemy : _enemies)
    if (enemy.enemyType().Value == enemyType && !enemy.isDead() && !enemy.isDestroyed()) return true;
  return false;
}

}  // namespace game::world
