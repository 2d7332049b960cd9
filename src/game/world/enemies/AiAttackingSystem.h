/*
 * Reacts to enemies whose attack flag has just been raised. Filter drops those that are no longer
 * attacking or are destroyed, React handles the rest one by one, and Strike decides whether the
 * blow lands.
 */
#pragma once

#include "core/services/LayerMasks.h"
#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"
#include "engine/scene/World.h"
#include "game/world/IRayCastProvider.h"

namespace ecs {
class ActionContext;
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::world {

// Deals the damage of an attack if the player is still within reach.
class AiAttackingSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  // Radius of the sphere that is swept towards the target, so a blow lands even when the line
  // itself passes slightly beside the player.
  static constexpr float Radius = 0.5f;

  AiAttackingSystem(ecs::GameContext& game, ecs::ActionContext& action, ecs::SignalContext& signal,
                    IRayCastProvider& rayCastProvider, const engine::scene::World& world);

 protected:
  bool Filter(ecs::GameEntity& attacker) override {
    return attacker.isAiAttacking() && !attacker.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> attackers) override;

 private:
  void Strike(const ecs::GameEntity& attacker);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ecs::SignalContext& _signal;
  IRayCastProvider& _rayCastProvider;
  // Worked out once in the constructor from the world's layers.
  const engine::scene::Layers::Mask _player;
};

}  // namespace game::world
