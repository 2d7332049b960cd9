#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/BTree.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/behaviour/Tree.h"

namespace game::world {

// Runs the behaviour trees of all enemies, from the player's first step, jump or blow on. A saved game may
// begin beside enemies, and until then he has time to look about.
class AiBTreeSystem : public ecs::IExecuteSystem {
 public:
  explicit AiBTreeSystem(ecs::GameContext& game)
      : _game(game),
        _enemies(game.GetGroup(
            ecs::GameMatcher::AllOf(ecs::GameMatcher::BTree()).NoneOf(ecs::GameMatcher::Destroyed()))) {}

  void Execute() override {
    if (!_game.isPlayerStartMove() || _game.isGamePaused()) return;
    for (ecs::GameEntity& enemy : _enemies) {
      const auto tree = enemy.bTree().Value;  // kept alive, since the tree may remove itself from the enemy
      tree->Tick();
    }
  }

 private:
  ecs::GameContext& _game;
  ecs::EntitySet<ecs::GameEntity> _enemies;
};

}  // namespace game::world
