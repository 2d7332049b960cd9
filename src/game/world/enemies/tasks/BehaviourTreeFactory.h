/*
 * Turns the settings of an enemy type into a tree for one enemy. Create looks up the root task,
 * and BuildTree adds it and everything below it with the builders from the library. An unknown
 * task name ends the build with the library's error.
 */
#pragma once

#include "core/settings/IAiBTreeSettingsBase.h"
#include "engine/base/Random.h"
#include "game/world/enemies/IBehaviourTreeFactory.h"
#include "game/world/enemies/tasks/AiTaskBuildersLibrary.h"

namespace game::world {

// Builds an enemy's behaviour tree from the tasks that its settings name.
class BehaviourTreeFactory : public IBehaviourTreeFactory {
 public:
  BehaviourTreeFactory(const core::settings::IAiBTreeSettingsBase& aiBTreeSettingsBase,
                       IAiTaskBuildersLibrary& library, engine::Random& random)
      : _aiBTreeSettingsBase(aiBTreeSettingsBase), _library(library), _random(random) {}

  // The enemy needs its type before this call. The nodes keep a reference to it, so it must
  // outlive the tree.
  std::unique_ptr<engine::behaviour::Tree> Create(ecs::GameEntity& enemy) override;

 private:
  void BuildTree(TreeBuilder& builder, const core::settings::BTreeTaskVo& task, ecs::GameEntity& enemy);

  const core::settings::IAiBTreeSettingsBase& _aiBTreeSettingsBase;
  IAiTaskBuildersLibrary& _library;
  engine::Random& _random;
};

}  // namespace game::world
