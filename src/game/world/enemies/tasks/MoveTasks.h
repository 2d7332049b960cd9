#pragma once

#include "core/services/ITimeProvider.h"
#include "core/settings/IAiSettingsBase.h"
#include "game/world/enemies/tasks/ITaskBuilder.h"
#include "game/world/enemies/tasks/Others.h"

// Where an enemy goes. Its legs belong to its view, which is told a place not far ahead.
namespace game::world {

class HasEndPointConditionBuilder : public AConditionBuilder {
 public:
  HasEndPointConditionBuilder() : AConditionBuilder("has end point") {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override { return enemy.hasEndPoint(); }
};

// It flees towards its target.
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

// Stands still for a while, whatever the target does in the meantime.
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
