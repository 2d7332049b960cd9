/*
 * Chooses and checks targets by distance and angle on the flat, with height left out. FindTarget
 * keeps a target that TargetOf still finds, and otherwise measures the way to the player;
 * SetTargetPlayer takes the player without measuring. Both store the player's uid, not a pointer.
 */
#include "game/world/enemies/tasks/TargetTasks.h"

#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Uid.h"

namespace game::world {
namespace {

constexpr float HearingShare = 0.75f;  // of the distance at which it sees

// Both directions are flattened, so a slope between the two doesn't widen the angle.
float AngleTo(engine::Vector3 flatWay, const ecs::GameEntity& enemy) {
  return Angle(flatWay, enemy.lookDirection().Value.Flat());
}

}  // namespace

Status FindTargetActionBuilder::Act(ecs::GameEntity& enemy) {
  if (TargetOf(enemy, _game)) return Status::Success;
  const ecs::GameEntity* player = _game.playerEntity();
  if (!player) return Status::Failure;

  const core::settings::AiSettingsVo& settings = _aiSettingsBase.Get(enemy.enemyType().Value);
  const engine::Vector3 way = WayTo(*player, enemy).Flat();
  const bool isSeen = AngleTo(way, enemy) <= settings.LookAngle;
  // With an AggressiveRadius of 20, a player outside the look angle is noticed up to 15 away.
  const float radius = settings.AggressiveRadius * (isSeen ? 1 : HearingShare);
  if (way.LengthSquared() > radius * radius) return Status::Failure;
  enemy.ReplaceTarget(player->uid().Value);
  return Status::Success;
}

bool IsTargetInLookRangeConditionBuilder::Holds(const ecs::GameEntity& enemy) {
  const ecs::GameEntity* target = TargetOf(enemy, _game);
  if (!target) return false;
  const core::settings::AiSettingsVo& settings = _aiSettingsBase.Get(enemy.enemyType().Value);
  const engine::Vector3 way = WayTo(*target, enemy).Flat();
  // There is no hearing here: a target outside the angle fails however near it is, and so does one
  // exactly at LookAngle, which FindTarget still takes as seen.
  return way.LengthSquared() <= settings.AggressiveRadius * settings.AggressiveRadius &&
         AngleTo(way, enemy) < settings.LookAngle;
}

Status SetTargetPlayerActionBuilder::Act(ecs::GameEntity& enemy) {
  const ecs::GameEntity* player = _game.playerEntity();
  if (!player || player->isPlayerDead()) return Status::Failure;
  enemy.ReplaceTarget(player->uid().Value);
  return Status::Success;
}

}  // namespace game::world
