/*
 * Passes each weapon with new shot results to Show, together with the player. Subclasses supply
 * only Show, since Filter and React are final.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::interaction {

// Base of the systems that show an attack.
class WeaponShotSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 protected:
  explicit WeaponShotSystem(ecs::GameContext& game)
      : ReactiveSystem(game, {ecs::GameMatcher::WeaponShotInfo().Added()}), Game(game) {}

  virtual void Show(const ecs::GameEntity& weapon, ecs::GameEntity& player) = 0;

  ecs::GameContext& Game;

 private:
  // Show reads both components without a check, so weapons that lack either must be kept out here.
  bool Filter(ecs::GameEntity& weapon) final {
    return weapon.hasWeaponShotInfo() && weapon.hasWeapon() && !weapon.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> weapons) final {
    ecs::GameEntity* const player = Game.playerEntity();
    // Without a player the results are not shown.
    if (!player) return;
    for (const ecs::GameEntity& weapon : weapons) Show(weapon, *player);
  }
};

}  // namespace game::interaction
