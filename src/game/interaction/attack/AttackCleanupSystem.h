#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/Systems.h"

namespace game::interaction {

// Removes the information about a shot at the end of its frame.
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
