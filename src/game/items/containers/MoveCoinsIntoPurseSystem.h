#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/containers/GiveCoins.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

// Coins can only be spent from the purse. So those that come into the bag go on into it, such as coins of a
// crate that change places with a thing from the bag, or that lay there in a game of an older version.
class MoveCoinsIntoPurseSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  MoveCoinsIntoPurseSystem(ecs::GameContext& game, ecs::ActionContext& action)
      : ReactiveSystem(game, {ecs::GameMatcher::InContainer().Added()}), _game(game), _action(action) {}

 protected:
  bool Filter(ecs::GameEntity& stack) override {
    return IsStackOf(stack, ecs::ObjectType::Coin) && stack.hasInContainer() && !stack.isDestroyed() &&
           CountOf(stack) > 0 && IsInventory(_game, stack.inContainer().Uid);
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> stacks) override {
    for (ecs::GameEntity& stack : stacks) {
      GiveCoins(_game, _action, CountOf(stack), "MoveToInventory", std::nullopt);
      stack.ReplaceCount(0);
    }
  }

 private:
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
};

}  // namespace game::items
