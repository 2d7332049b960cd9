/*
 * Raises a signal that offers an action for coins alone. The advert's place is ignored, and the
 * callback passes on Coins whatever source it is given.
 */
#include "game/items/offers/ExecuteActionForCoinsService.h"

#include "ecs/model/SignalContext.h"
#include "ecs/model/signal/SignalExecuteActionForCoins.h"

namespace game::items {

void ExecuteActionForCoinsService::Execute(const std::string& message, int price, const std::string&,
                                           Action executeAction) {
  const auto paid = [executeAction = std::move(executeAction)](ecs::CompleteActionSourceType) {
    if (executeAction) executeAction(ecs::CompleteActionSourceType::Coins);
  };
  _signal.CreateEntity().AddSignalExecuteActionForCoins(
      signals::SignalActionForCoins{{message, price, paid}, {}});
}

}  // namespace game::items
