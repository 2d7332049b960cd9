/*
 * Pause and death become nodes in the enemy's tree, while the chance of a pause and the lack of
 * health are plain conditions. Death is carried out once for an enemy, and asks for a drop
 * container through an action entity.
 */
#include "game/world/enemies/tasks/StateTasks.h"

#include <cmath>

#include "ecs/model/ActionContext.h"
#include "ecs/model/action/SetEnemyAsDropContainer.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Uid.h"
#include "game/world/enemies/tasks/Wait.h"

namespace game::world {

bool ChanceIdleActionBuilder::Holds(const ecs::GameEntity& enemy) {
  return _aiSettingsBase.Get(enemy.enemyType().Value).IdleChance > _randomProvider.Value();
}

void IdleActionBuilder::Fill(TreeBuilder& builder, ecs::GameEntity& enemy) {
  // The node keeps a reference to the enemy, so it must not be run after the enemy is gone.
  builder.Add(NodeName(), std::make_unique<Wait>(_timeProvider, [this, &enemy] {
                return _aiSettingsBase.Get(enemy.enemyType().Value).IdleRange.Random(_randomProvider);
              }));
}

bool NoHealthConditionBuilder::Holds(const ecs::GameEntity& enemy) {
  // An enemy without the health component doesn't count as dead.
  return enemy.hasHealth() && std::abs(enemy.health().Value) < 0.001f;
}

void DeadActionBuilder::Fill(TreeBuilder& builder, ecs::GameEntity& enemy) {
  builder.Do(
      NodeName(), [this, &enemy] { Die(enemy); },
      [&enemy] { return enemy.isDead() ? Status::Continue : Status::Failure; });
}

void DeadActionBuilder::Die(ecs::GameEntity& enemy) {
  enemy.ReplaceAiState(ecs::EAiState::Dead);
  // A second call must not request a second container.
  if (enemy.isDead()) return;
  enemy.isDead(true);
  _action.CreateEntity().AddSetEnemyAsDropContainer(enemy.uid().Value, enemy.enemyType().Value);
}

}  // namespace game::world
