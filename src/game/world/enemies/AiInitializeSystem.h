/*
 * Prepares enemies when the Ai flag is added to them. The tree comes from a factory, the figures
 * from two settings tables, and no state is kept here between runs.
 */
#pragma once

#include "core/settings/IAiSettingsBase.h"
#include "core/settings/IWeaponBase.h"
#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/enemies/IBehaviourTreeFactory.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Gives a new enemy its behaviour tree, its health and its weapon.
class AiInitializeSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  AiInitializeSystem(ecs::GameContext& game, IBehaviourTreeFactory& behaviourTreeFactory,
                     const core::settings::IAiSettingsBase& aiSettingsBase,
                     const core::settings::IWeaponBase& weaponBase);

 protected:
  // The missing tree tells a new enemy from one that is already prepared, so adding the flag again
  // doesn't reset a living enemy.
  bool Filter(ecs::GameEntity& enemy) override {
    return enemy.isAi() && !enemy.hasBTree() && !enemy.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> enemies) override;

 private:
  IBehaviourTreeFactory& _behaviourTreeFactory;
  const core::settings::IAiSettingsBase& _aiSettingsBase;
  // Weapon components point into this table, so it must outlive them.
  const core::settings::IWeaponBase& _weaponBase;
};

}  // namespace game::world
