/*
 * Copies the player's coins from the game entity into his profile when a coin change was aimed at
 * him, stores the profile and asks for the game to be saved.
 */
#pragma once

#include "core/profile/IPlayerService.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Stores the player's coins in his profile, since they outlast a game. Runs right after they have changed.
class StoreCoinsSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  StoreCoinsSystem(ecs::ActionContext& action, ecs::GameContext& game,
                   core::profile::IPlayerService& playerService)
      : ReactiveSystem(action, {ecs::ActionMatcher::ChangeCoins().Added()}),
        _action(action),
        _game(game),
        _playerService(playerService) {}

 protected:
  // React reads changeCoins() without a check, so requests that have lost it must be dropped here.
  bool Filter(ecs::ActionEntity& request) override { return request.hasChangeCoins(); }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override {
    const ecs::GameEntity* player = _game.playerEntity();
    for (ecs::ActionEntity& request : requests) {
      // Coin changes of other entities do not reach the profile, and without a player none do.
      if (!player || request.changeCoins().Target != player->uid().Value) continue;
      // Takes the balance and not the amount of the change, so the change must already have been
      // applied to the player.
      _playerService.SetCoins(player->coins().Value);
      _playerService.StorePlayer();
      _action.CreateEntity().isSaveGame(true);
    }
  }

 private:
  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  core::profile::IPlayerService& _playerService;
};

}  // namespace game::items
