/*
 * Unlocks a fuel slot in two steps. The first request only makes an offer, for coins or for an
 * advert, and gives it a callback. When that callback runs, it creates the second request, which
 * makes the slot available and fires a signal with the price and the way of payment. The price is
 * the slot's coins value, and a slot without one counts as zero.
 */
#include "game/items/fuel/UnlockFuelSlotSystems.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/signal/SignalExecuteActionForAd.h"
#include "ecs/model/signal/SignalExecuteActionForCoins.h"
#include "game/items/CraftSignals.h"

namespace game::items {
namespace {

int PriceOf(const ecs::GameEntity& slot) {
  return slot.hasCoins() ? slot.coins().Value : 0;
}

}  // namespace

void UnlockFuelSlotSystem::CarryOut(const Request& request) {
  const ecs::GameEntity* slot = _game.GetEntityWithUid(request.FuelSlotUid);
  if (!slot || slot->isAvailable()) return;
  const std::string message =
      request.Message.empty() ? "Do you want to unlock the fuel slot?" : request.Message;
  // The answer may come long after this request is over, so the callback copies the uid and the
  // follow-up action instead of pointing at the slot or the request.
  const auto unlock = [&action = _action, slot = request.FuelSlotUid,
                       andThen = request.SuccessAction](ecs::CompleteActionSourceType how) {
    action.CreateEntity().AddCompleteUnlockFuelSlot(slot, how);
    // The follow-up comes right after the second request is created and does not wait for
    // CompleteUnlockFuelSlotSystem to carry it out.
    if (andThen) andThen();
  };
  const int price = PriceOf(*slot);
  if (price > 0)
    _signal.CreateEntity().AddSignalExecuteActionForCoins(
        signals::SignalActionForCoins{{message, price, unlock}, {}});
  else
    _signal.CreateEntity().AddSignalExecuteActionForAd(
        signals::SignalActionForAd{{message, 0, unlock}, "UnlockFuelSlot"});
}

void CompleteUnlockFuelSlotSystem::CarryOut(const Request& request) {
  ecs::GameEntity* slot = _game.GetEntityWithUid(request.FuelSlotUid);
  if (!slot) return;
  slot->isAvailable(true);
  _signals.Fire(signals::SignalUnlockFuelSlot{.FuelSlotIndex = slot->index().Value,
                                              .CoinPrice = PriceOf(*slot),
                                              .CompleteActionSourceType = request.SourceType});
}

}  // namespace game::items
