/*
 * Marks a temporary entity as destroyed once it has lost its Noise component.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::world {

// Destroys a noise when its Noise component has been removed.
class DestroyNoiseSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit DestroyNoiseSystem(ecs::GameContext& game)
      : ReactiveSystem(game, {ecs::GameMatcher::Noise().Removed()}) {}

 protected:
  bool Filter(ecs::GameEntity& noise) override {
    // Entities that aren't temporary outlive their noise, and one that has a Noise again by now is
    // kept.
    return noise.isTemp() && !noise.hasNoise() && !noise.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> noises) override {
    for (ecs::GameEntity& noise : noises) noise.isDestroyed(true);
  }
};

}  // namespace game::world
