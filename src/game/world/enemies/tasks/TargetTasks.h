/*
 * Finds, checks and drops an enemy's target, as conditions and actions for its behaviour tree. The
 * actions write the target on the enemy, and the conditions look it up through TargetOf at each
 * check, so no builder remembers a target itself.
 */
#pragma once

#include "core/settings/IAiSettingsBase.h"
#include "game/world/enemies/IAiService.h"
#include "game/world/enemies/tasks/ITaskBuilder.h"
#include "game/world/enemies/tasks/Others.h"

// Whom an enemy is after.
namespace game::world {

class HasTargetConditionBuilder : public AConditionBuilder {
 public:
  explicit HasTargetConditionBuilder(ecs::GameContext& game) : AConditionBuilder("has target"), _game(game) {}

 private:
  // The pointer turns into a bool: null means no target.
  bool Holds(const ecs::GameEntity& enemy) override { return TargetOf(enemy, _game); }

  ecs::GameContext& _game;
};

class IsTargetAvailableConditionBuilder : public AConditionBuilder {
 public:
  IsTargetAvailableConditionBuilder(ecs::GameContext& game, IAiService& aiService)
      : AConditionBuilder("is target available"), _game(game), _aiService(aiService) {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override {
    const ecs::GameEntity* target = TargetOf(enemy, _game);
    // The null check must come first, since the service is given a reference.
    return target && _aiService.IsTargetAvailable(*target);
  }

  ecs::GameContext& _game;
  IAiService& _aiService;
};

// Notices the player: from afar in front of it, and from less far behind its back.
class FindTargetActionBuilder : public AActionBuilder {
 public:
  FindTargetActionBuilder(ecs::GameContext& game, const core::settings::IAiSettingsBase& aiSettingsBase)
      : AActionBuilder("find target"), _game(game), _aiSettingsBase(aiSettingsBase) {}

 private:
  // Success with a target that was already there doesn't mean that it is near or in sight.
  Status Act(ecs::GameEntity& enemy) override;

  ecs::GameContext& _game;
  const core::settings::IAiSettingsBase& _aiSettingsBase;
};

// Stricter than FindTargetActionBuilder, which also takes a player outside the look angle at a
// shorter distance. An enemy can therefore have a target and still fail here.
class IsTargetInLookRangeConditionBuilder : public AConditionBuilder {
 public:
  IsTargetInLookRangeConditionBuilder(ecs::GameContext& game,
                                      const core::settings::IAiSettingsBase& aiSettingsBase)
      : AConditionBuilder("is target in look range"), _game(game), _aiSettingsBase(aiSettingsBase) {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override;

  ecs::GameContext& _game;
  const core::settings::IAiSettingsBase& _aiSettingsBase;
};

// Makes the player the enemy's target, at any distance.
class SetTargetPlayerActionBuilder : public AActionBuilder {
 public:
  explicit SetTargetPlayerActionBuilder(ecs::GameContext& game)
      : AActionBuilder("set target player"), _game(game) {}

 private:
  // Fails without a player or with a dead one, and then leaves the old target in place.
  Status Act(ecs::GameEntity& enemy) override;

  ecs::GameContext& _game;
};

class RemoveTargetActionBuilder : public AActionBuilder {
 public:
  RemoveTargetActionBuilder() : AActionBuilder("remove target") {}

 private:
  Status Act(ecs::GameEntity& enemy) override {
    // The check lets the task run, and succeed, for an enemy that has no target.
    if (enemy.hasTarget()) enemy.RemoveTarget();
    return Status::Success;
  }
};

}  // namespace game::world
