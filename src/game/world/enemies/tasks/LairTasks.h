#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IAiSettingsBase.h"
#include "game/world/enemies/tasks/ITaskBuilder.h"
#include "game/world/enemies/tasks/Others.h"

// The oasis that an enemy guards.
namespace game::world {

// Knows how far a lair without bounds reaches.
class ALairConditionBuilder : public AConditionBuilder {
 protected:
  ALairConditionBuilder(std::string_view name, ecs::GameContext& game,
                        const core::settings::IAiSettingsBase& aiSettingsBase)
      : AConditionBuilder(name), _game(game), _aiSettingsBase(aiSettingsBase) {}

  // The middle is the lair, or whatever stands in for it.
  bool IsInLair(const ecs::GameEntity& who, const ecs::GameEntity& middle,
                const ecs::GameEntity& enemy) const;

  ecs::GameContext& _game;

 private:
  const core::settings::IAiSettingsBase& _aiSettingsBase;
};

class StayInLairZoneConditionBuilder : public ALairConditionBuilder {
 public:
  StayInLairZoneConditionBuilder(ecs::GameContext& game,
                                 const core::settings::IAiSettingsBase& aiSettingsBase)
      : ALairConditionBuilder("stay in lair zone", game, aiSettingsBase) {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override {
    const ecs::GameEntity* lair = LairOf(enemy, _game);
    return lair && IsInLair(enemy, *lair, enemy);
  }
};

// True while the target is in the enemy's lair. An enemy without one uses the area around itself.
class TargetInLairZoneConditionBuilder : public ALairConditionBuilder {
 public:
  TargetInLairZoneConditionBuilder(ecs::GameContext& game,
                                   const core::settings::IAiSettingsBase& aiSettingsBase)
      : ALairConditionBuilder("target in lair zone", game, aiSettingsBase) {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override {
    const ecs::GameEntity* target = TargetOf(enemy, _game);
    const ecs::GameEntity* lair = LairOf(enemy, _game);
    return target && IsInLair(*target, lair ? *lair : enemy, enemy);
  }
};

// Chooses where to go next: one of the lair's way points, or any place around.
class WanderAroundHomeActionBuilder : public AActionBuilder {
 public:
  WanderAroundHomeActionBuilder(ecs::GameContext& game, core::IRandomProvider& randomProvider,
                                const core::settings::IAiSettingsBase& aiSettingsBase)
      : AActionBuilder("wander around home"),
        _game(game),
        _randomProvider(randomProvider),
        _aiSettingsBase(aiSettingsBase) {}

 private:
  Status Act(ecs::GameEntity& enemy) override;
  engine::Vector3 Around(const ecs::GameEntity& middle, const ecs::GameEntity& enemy);

  ecs::GameContext& _game;
  core::IRandomProvider& _randomProvider;
  const core::settings::IAiSettingsBase& _aiSettingsBase;
};

}  // namespace game::world
