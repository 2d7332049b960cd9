/*
 * Walks through the nested task settings of an enemy type and adds the matching nodes, parents
 * before children.
 */
#include "game/world/enemies/tasks/BehaviourTreeFactory.h"

#include "ecs/model/game/EnemyType.h"

namespace game::world {

std::unique_ptr<engine::behaviour::Tree> BehaviourTreeFactory::Create(ecs::GameEntity& enemy) {
  TreeBuilder builder(_random);
  BuildTree(builder, _aiBTreeSettingsBase.Get(enemy.enemyType().Value), enemy);
  return builder.Build();
}

void BehaviourTreeFactory::BuildTree(TreeBuilder& builder, const core::settings::BTreeTaskVo& task,
                                     ecs::GameEntity& enemy) {
  ITaskBuilder& words = _library.Get(task.TaskName);
  // Fill opens a parent's node, the children go into it, and End closes it. For a sequence with
  // two conditions the order is: open, first, second, close. For tasks without children End does
  // nothing.
  words.Fill(builder, enemy);
  for (const core::settings::BTreeTaskVo& child : task.ChildTasks) BuildTree(builder, child, enemy);
  words.End(builder);
}

}  // namespace game::world
