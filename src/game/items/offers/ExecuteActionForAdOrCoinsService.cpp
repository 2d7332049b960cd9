/*
 * Turns an action with a price into one signal that holds the message, the price, the advert's
 * place and a callback. The action does not run here but when the callback is called, and it is
 * told how it was paid for.
 */
#include "game/items/offers/ExecuteActionForAdOrCoinsService.h"

#include "ecs/model/SignalContext.h"
#include "ecs/model/signal/SignalExecuteActionForAdsOrCoins.h"

namespace game::items {

void ExecuteActionForAdOrCoinsService::Execute(const std::string& message, int price,
                                               const std::string& adPlace, Action executeAction) {
  const auto paid = [executeAction = std::move(executeAction)](ecs::CompleteActionSourceType how) {
    if (executeAction) executeAction(how);
  };
  _signal.CreateEntity().AddSignalExecuteActionForAdsOrCoins(
      signals::SignalVideoAdOrCoins{{message, price, paid}, adPlace});
}

}  // namespace game::items
