#pragma once

#include <vector>

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/MaxHealth.h"
#include "engine/entities/ReactiveSystem.h"
#include "ui/hud/IDamageViewController.h"

namespace game::world {

// Lets the screen show how much life the player has left.
class PlayerTakeDamageSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  PlayerTakeDamageSystem(ecs::GameContext& game, std::vector<ui::hud::IDamageViewController*> damageViews)
      : ReactiveSystem(game, {ecs::GameMatcher::Health().Added()}), _damageViews(std::move(damageViews)) {}

 protected:
  bool Filter(ecs::GameEntity& entity) override {
    return entity.isPlayer() && entity.hasHealth() && entity.hasMaxHealth() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> players) override {
    const ecs::GameEntity& player = players[0];
    for (ui::hud::IDamageViewController* view : _damageViews)
      view->SetHealth(player.health().Value / player.maxHealth().Value);
  }

 private:
  std::vector<ui::hud::IDamageViewController*> _damageViews;
};

}  // namespace game::world
