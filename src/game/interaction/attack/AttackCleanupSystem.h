#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/Systems.h"

namespace game::interaction {

// A shot is heard of in its own frame only.
class AttackCleanupSystem : public engine::entities::ICleanupSystem {
 public:
  explicit AttackCleanupSystem(ecs::GameContext& game) : _game(game) {}

  void Cleanup() override {
    if (ecs::GameEntity* const player = _game.playerShotEntity()) player->isPlayerShot(false);
  }

 private:
  ecs::GameContext& _game;
};

}  // namespace game::interaction
