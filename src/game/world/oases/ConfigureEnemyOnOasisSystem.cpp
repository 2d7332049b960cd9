/*
 * Looks up the enemy settings of each new oasis by its prefab, stores the count, and creates one
 * SpawnEnemy action per starting enemy. An oasis without such settings is left alone.
 */
#include "game/world/oases/ConfigureEnemyOnOasisSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/SpawnEnemy.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/EnemyCount.h"
#include "ecs/model/game/Prefab.h"

namespace game::world {

ConfigureEnemyOnOasisSystem::ConfigureEnemyOnOasisSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                                         const core::settings::IOasisSpawnEnemyBase& settings)
    : ReactiveSystem(game, {ecs::GameMatcher::Oasis().Added()}), _action(action), _settings(settings) {}

void ConfigureEnemyOnOasisSystem::React(engine::entities::EntitySpan<ecs::GameEntity> oases) {
  for (ecs::GameEntity& oasis : oases) {
    const core::settings::OasisSpawnEnemyVo* const enemies = _settings.Get(oasis.prefab().Value);
    if (!enemies) continue;
    if (!oasis.hasEnemyCount()) oasis.AddEnemyCount(enemies->EnemyCount);
    // A count that differs from the settings shows that the oasis is already in use: a saved one
    // with 3 of 5 left gets no starting enemies again.
    if (oasis.enemyCount().Value != enemies->EnemyCount) continue;
    for (int i = 0; i < enemies->StartEnemyCount; ++i)
      _action.CreateEntity().AddSpawnEnemy(oasis.uid().Value);
  }
}

}  // namespace game::world
