/*
 * Decides whether something is inside a lair and picks places to wander to. Both work relative to
 * a middle, which is the lair or, for some tasks, the enemy itself. The wander task only stores an
 * end point, and another task has to do the moving.
 */
#include "game/world/enemies/tasks/LairTasks.h"

#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/EndPoint.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/WayPoints.h"
#include "game/world/VectorExtensions.h"

namespace game::world {

bool ALairConditionBuilder::IsInLair(const ecs::GameEntity& who, const ecs::GameEntity& middle,
                                     const ecs::GameEntity& enemy) const {
  const engine::Vector3 place = WayTo(who, middle);
  // Bounds are relative to the middle, so they are tested with the offset and not with the world
  // position.
  if (middle.hasBounds()) return middle.bounds().Value.Contains(place);
  const float reach = _aiSettingsBase.Get(enemy.enemyType().Value).WanderRange.max;
  // With a largest wander range of 10, something 9 m away is inside and something exactly 10 m
  // away is not. Height counts too.
  return place.LengthSquared() < reach * reach;
}

Status WanderAroundHomeActionBuilder::Act(ecs::GameEntity& enemy) {
  const ecs::GameEntity* lair = LairOf(enemy, _game);
  // A lair without way points, or with an empty list, is treated like one that has only a middle.
  if (lair && lair->hasWayPoints() && !lair->wayPoints().Value.empty()) {
    const auto& wayPoints = lair->wayPoints().Value;
    const int chosen = _randomProvider.Range(0, static_cast<int>(wayPoints.size()));
    // Way points are stored relative to the lair, so its position is added.
    enemy.ReplaceEndPoint(lair->position().Value + wayPoints[chosen]);
  } else {
    enemy.ReplaceEndPoint(Around(lair ? *lair : enemy, enemy));
  }
  return Status::Success;
}

engine::Vector3 WanderAroundHomeActionBuilder::Around(const ecs::GameEntity& middle,
                                                      const ecs::GameEntity& enemy) {
  // The range gives the distance and the random vector only the direction. Without a lair the
  // middle is the enemy's present place, so its wandering area moves along with it.
  const float radius = _aiSettingsBase.Get(enemy.enemyType().Value).WanderRange.Random(_randomProvider);
  return middle.position().Value + To3D(_randomProvider.GetNormalizedVector2()) * radius;
}

}  // namespace game::world
