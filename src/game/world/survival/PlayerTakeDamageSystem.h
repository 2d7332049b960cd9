/*
 * Reacts when the player's health is set, whether it went up or down, and sends what is left as a
 * fraction of his maximum. With 30 of 120 the signal carries 0.25.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/MaxHealth.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/HudSignals.h"

namespace game::world {

// Tells how much health the player has left.
class PlayerTakeDamageSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  PlayerTakeDamageSystem(ecs::GameContext& game, engine::compose::SignalBus& signals)
      : ReactiveSystem(game, {ecs::GameMatcher::Health().Added()}), _signals(signals) {}

 protected:
  bool Filter(ecs::GameEntity& entity) override {
    // React reads both components without asking, so they have to be demanded here.
    return entity.isPlayer() && entity.hasHealth() && entity.hasMaxHealth() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> players) override {
    // Only the first entity is read, which relies on there being a single player.
    const ecs::GameEntity& player = players[0];
    _signals.Fire(signals::SignalPlayerHealth{player.health().Value / player.maxHealth().Value});
  }

 private:
  engine::compose::SignalBus& _signals;
};

}  // namespace game::world
