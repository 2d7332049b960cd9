#pragma once

#include <functional>

#include "ecs/model/ActionContext.h"
#include "ecs/model/CompleteActionSourceType.h"
#include "ecs/model/GameContext.h"
#include "engine/canvas/Button.h"

namespace ui::offers {

// Takes the price from the player's coins and runs the action of the offer.
class ActionForCoinsHandler {
 public:
  using Action = std::function<void(ecs::CompleteActionSourceType)>;

  ActionForCoinsHandler(ecs::GameContext& game, ecs::ActionContext& action) : _game(game), _action(action) {}

  void Initialize(engine::canvas::Button& coinsButton);
  void Configure(Action executeAction, int coinsToExecuteAction);
  bool CanPay() const;
  void SpendCoins();  // does nothing when the player has too few
  void Reset();

 private:
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  Action _executeAction;
  int _coinsToExecuteAction = 0;
  engine::Subscription _click;
};

}  // namespace ui::offers
