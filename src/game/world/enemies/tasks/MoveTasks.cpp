/*
 * Moves an enemy by means of two components: the end point is the goal, and the desired position
 * is the next point on the way. One task sets the goal, the moving task renews the next point on
 * each call until the enemy is near, and the stopping task removes both. Arriving removes neither
 * of them.
 */
#include "game/world/enemies/tasks/MoveTasks.h"

#include "ecs/model/game/AiDesiredPosition.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/EndPoint.h"
#include "ecs/model/game/EnemyType.h"
#include "game/world/enemies/tasks/Wait.h"

namespace game::world {
namespace {

constexpr float Arrived = 0.5f;  // metres
constexpr float Stride = 10;     // metres; the walkable ground around it is small

}  // namespace

Status FleeActionBuilder::Act(ecs::GameEntity& enemy) {
  const ecs::GameEntity* target = TargetOf(enemy, _game);
  if (!target) return Status::Failure;
  // A copy of the place at this moment. The end point does not follow the target unless the task
  // runs again.
  enemy.ReplaceEndPoint(target->position().Value);
  return Status::Success;
}

Status MoveToEndPointActionBuilder::Act(ecs::GameEntity& enemy) {
  if (!enemy.hasEndPoint()) return Status::Failure;
  const engine::Vector3 at = enemy.position().Value, goal = enemy.endPoint().Value;
  // Compares squares to save a root. Offsets of 0.3 on both flat axes give 0.18, which is below
  // 0.25 and counts as arrived; 0.4 on both gives 0.32 and does not.
  if ((goal - at).Flat().LengthSquared() < Arrived * Arrived) return Status::Success;
  enemy.ReplaceAiState(ecs::EAiState::Move);
  // For a goal 25 m away this is a point 10 m ahead; for one 4 m away it is the goal itself.
  enemy.ReplaceAiDesiredPosition(MoveTowards(at, goal, Stride));
  return Status::Continue;
}

Status StopMoveActionBuilder::Act(ecs::GameEntity& enemy) {
  // Both checks let the task succeed also for an enemy that is already standing.
  if (enemy.hasAiDesiredPosition()) enemy.RemoveAiDesiredPosition();
  if (enemy.hasEndPoint()) enemy.RemoveEndPoint();
  return Status::Success;
}

void WaitTargetAvailableActionBuilder::Fill(TreeBuilder& builder, ecs::GameEntity& enemy) {
  // Read once while the tree is built. The type is already there then, unlike health, weapon and
  // speed.
  const float seconds = _aiSettingsBase.Get(enemy.enemyType().Value).WaitTargetAvailableTime;
  builder.Add(NodeName(), std::make_unique<Wait>(
                              _timeProvider, [seconds] { return seconds; },
                              [&enemy] { enemy.ReplaceAiState(ecs::EAiState::Wait); },
                              [&enemy] {
                                if (enemy.hasAiDesiredPosition()) enemy.RemoveAiDesiredPosition();
                              }));
}

}  // namespace game::world
