#pragma once

#include "core/services/ITimeProvider.h"
#include "core/settings/IAiSettingsBase.h"
#include "game/world/enemies/tasks/ITaskBuilder.h"
#include "game/world/enemies/tasks/Others.h"

// Tasks that choose where an enemy goes. Its view does the walking, towards a point at most 10 m ahead.
namespace game::world {

class HasEndPointConditionBuilder : public AConditionBuilder {
 public:
  HasEndPointConditionBuilder() : AConditionBuilder("has end point") {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override { return enemy.hasEndPoint(); }
};

// Makes the target's place the end point. Despite its name it leads towards the target, not away from it.
class FleeActionBuilder : public AActionBuilder {
 public:
  explicit FleeActionBuilder(ecs::GameContext& game) : AActionBuilder("flee"), _game(game) {}

 private:
  Status Act(ecs::GameEntity& enemy) override;

  ecs::GameContext& _game;
};

class MoveToEndPointActionBuilder : public AActionBuilder {
 public:
  MoveToEndPointActionBuilder() : AActionBuilder("move to end point") {}

 private:
  Status Act(ecs::GameEntity& enemy) override;
};

class StopMoveActionBuilder : public AActionBuilder {
 public:
  StopMoveActionBuilder() : AActionBuilder("stop move") {}

 private:
  Status Act(ecs::GameEntity& enemy) override;
};

class MoveStoppedConditionBuilder : public AConditionBuilder {
 public:
  MoveStoppedConditionBuilder() : AConditionBuilder("move stopped") {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override { return !enemy.hasAiDesiredPosition(); }
};

// Makes the enemy stand still for a while, also when its target moves.
class WaitTargetAvailableActionBuilder : public ATaskBuilder {
 public:
  WaitTargetAvailableActionBuilder(core::ITimeProvider& timeProvider,
                                   const core::settings::IAiSettingsBase& aiSettingsBase)
      : ATaskBuilder("wait target available"), _timeProvider(timeProvider), _aiSettingsBase(aiSettingsBase) {}
  void Fill(TreeBuilder& builder, ecs::GameEntity& enemy) override;

 private:
  core::ITimeProvider& _timeProvider;
  const core::settings::IAiSettingsBase& _aiSettingsBase;
};

}  // namespace game::world
