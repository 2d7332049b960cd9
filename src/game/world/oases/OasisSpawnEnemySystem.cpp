/*
 * Sends further enemies to oases over time. Each oasis carries its own countdown in WaitTime, and
 * when that runs out, a SpawnEnemy action with its uid is created and a new random delay begins.
 * The countdown runs while the oasis has enemies left in its count and fewer alive than its limit.
 */
#include "game/world/oases/OasisSpawnEnemySystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/SpawnEnemy.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/EnemyCount.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/WaitTime.h"

namespace game::world {

using ecs::GameMatcher;

OasisSpawnEnemySystem::OasisSpawnEnemySystem(ecs::GameContext& game, ecs::ActionContext& action,
                                             const core::settings::IOasisSpawnEnemyBase& settings,
                                             core::ITimeProvider& time, core::IRandomProvider& random)
    : _game(game),
      _action(action),
      _settings(settings),
      _time(time),
      _random(random),
      _oases(game.GetGroup(GameMatcher::AllOf(GameMatcher::Oasis(), GameMatcher::EnemyCount())
                               .NoneOf(GameMatcher::Destroyed()))) {}

void OasisSpawnEnemySystem::Execute() {
  // Changing WaitTime inside the loop doesn't alter the group, which depends on Oasis, EnemyCount
  // and Destroyed.
  for (ecs::GameEntity& oasis : _oases) {
    if (oasis.enemyCount().Value <= 0) continue;
    const core::settings::OasisSpawnEnemyVo* const enemies = _settings.Get(oasis.prefab().Value);
    // At the limit the countdown is paused, not reset: an oasis with 2 left to wait goes on from 2
    // after one of its enemies dies.
    if (!enemies || CountAlive(oasis) >= enemies->MaxSpawnedEnemy) continue;
    // The first pass just draws a delay, so no enemy is requested in the frame in which an oasis
    // first qualifies.
    if (!oasis.hasWaitTime()) {
      Wait(oasis, *enemies);
      continue;
    }
    const float left = oasis.waitTime().Value - _time.DeltaTime();
    if (left > 0) {
      oasis.ReplaceWaitTime(left);
      continue;
    }
    Wait(oasis, *enemies);
    _action.CreateEntity().AddSpawnEnemy(oasis.uid().Value);
  }
}

// Counts what exists as an entity owned by the oasis. A request that hasn't become an entity yet
// is not included.
int OasisSpawnEnemySystem::CountAlive(const ecs::GameEntity& oasis) const {
  int alive = 0;
  for (const ecs::GameEntity& owned : _game.GetEntitiesWithOwner(oasis.uid().Value))
    alive += owned.isAi() && !owned.isDead() && !owned.isDestroyed();
  return alive;
}

void OasisSpawnEnemySystem::Wait(ecs::GameEntity& oasis, const core::settings::OasisSpawnEnemyVo& enemies) {
  oasis.ReplaceWaitTime(_random.Range(enemies.MinSpawnDelay, enemies.MaxSpawnDelay));
}

}  // namespace game::world
