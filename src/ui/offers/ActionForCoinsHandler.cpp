/*
 * Sells one action at a time: a press checks action and balance, requests the deduction and then
 * runs the action.
 */
#include "ui/offers/ActionForCoinsHandler.h"

#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"

namespace ui::offers {

void ActionForCoinsHandler::Initialize(engine::canvas::Button& coinsButton) {
  _click = coinsButton.Clicked().On([this] { SpendCoins(); });
}

void ActionForCoinsHandler::Configure(Action executeAction, int coinsToExecuteAction) {
  _executeAction = std::move(executeAction);
  _coinsToExecuteAction = coinsToExecuteAction;
}

bool ActionForCoinsHandler::CanPay() const {
  // An exact balance is enough: 50 coins pay a price of 50.
  return _game.playerEntity()->coins().Value >= _coinsToExecuteAction;
}

void ActionForCoinsHandler::SpendCoins() {
  // After Reset the price is 0, so it is the empty action that stops a second purchase.
  if (!_executeAction || !CanPay()) return;
  // Uses the price before the action can reset it; a price of 50 is added as -50.
  _action.CreateEntity().AddChangeCoins(ecs::VirtualBalanceSource{.Name = "ActionForCoins"},
                                        _game.playerEntity()->uid().Value, -_coinsToExecuteAction);
  const Action executeAction = _executeAction;  // a copy, since the action may reset this handler
  executeAction(ecs::CompleteActionSourceType::Coins);
}

void ActionForCoinsHandler::Reset() {
  Configure(nullptr, 0);
}

}  // namespace ui::offers
