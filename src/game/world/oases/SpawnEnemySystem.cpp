/*
 * Answers requests for an enemy at an oasis. CarryOut finds the oasis and checks that it has
 * enemies left; Release takes one off the count and creates it at a random spawn point. The new
 * enemy keeps the uid of the oasis as its owner.
 */
#include "game/world/oases/SpawnEnemySystem.h"

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/EnemyCount.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/SpawnEnemyPoints.h"
#include "engine/base/Log.h"
#include "game/GameExtensions.h"

namespace game::world {

SpawnEnemySystem::SpawnEnemySystem(ecs::ActionContext& action, ecs::GameContext& game,
                                   ecs::UidGenerator& uids,
                                   const core::settings::IOasisSpawnEnemyBase& settings,
                                   core::IRandomProvider& random)
    : RequestSystem(action, ecs::ActionMatcher::SpawnEnemy()),
      _game(game),
      _uids(uids),
      _settings(settings),
      _random(random) {}

void SpawnEnemySystem::CarryOut(const Request& request) {
  ecs::GameEntity* const oasis = _game.GetEntityWithUid(request.OasisUid);
  // The oasis may have gone since the request was made, or its count may have reached 0; the
  // request then has no effect.
  if (oasis && oasis->hasEnemyCount() && oasis->enemyCount().Value > 0) Release(*oasis);
}

void SpawnEnemySystem::Release(ecs::GameEntity& oasis) {
  const std::string& name = oasis.prefab().Value;
  const core::settings::OasisSpawnEnemyVo* const enemies = _settings.Get(name);
  // Checked before the count is lowered, so a failed attempt doesn't use up an enemy.
  if (!enemies || !oasis.hasSpawnEnemyPoints() || oasis.spawnEnemyPoints().Value.empty()) {
    engine::LogError("[SpawnEnemySystem] No enemy can come out at " + name);
    return;
  }
  // With 1 left the count becomes 0, and CarryOut turns down the next request.
  oasis.ReplaceEnemyCount(oasis.enemyCount().Value - 1);
  const std::vector<engine::Vector3>& points = oasis.spawnEnemyPoints().Value;
  // The result is used as an index unchecked, so the upper bound of Range must be exclusive: 4
  // points need 0 to 3.
  const engine::Vector3 point = points[_random.Range(0, static_cast<int>(points.size()))];
  game::CreateAi(_game, _uids, enemies->EnemyType, oasis.position().Value + point)
      .AddOwner(oasis.uid().Value);
}

}  // namespace game::world
