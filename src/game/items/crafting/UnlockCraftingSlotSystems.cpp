/*
 * Unlocks a station's slot in two steps. The first system finds the price and makes an offer;
 * accepting it creates a second request, which makes the slot available and fires a signal.
 */
#include "game/items/crafting/UnlockCraftingSlotSystems.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "game/items/CraftSignals.h"

namespace game::items {

using ecs::CompleteActionSourceType;
using ecs::GameEntity;

void UnlockCraftingSlotSystem::CarryOut(const Request& request) {
  const GameEntity* slot = _game.GetEntityWithUid(request.CraftingSlotUid);
  // A slot that is already available is not offered again.
  if (!slot || slot->isAvailable()) return;
  const GameEntity& station = *_game.GetEntityWithUid(slot->inContainer().Uid);
  const int price =
      _stations.GetStationSetting(station.objectType().Value).GetUnlockPrice(slot->index().Value);
  _offers.Execute(
      "Do you want to unlock the craft slot?", price, "UnlockCraftSlot",
      [&action = _action, request, type = station.station().Type, price](CompleteActionSourceType how) {
        action.CreateEntity().AddCompleteUnlockCraftingSlot(request.CraftingSlotUid, type, price, how);
        if (request.SuccessAction) request.SuccessAction();
      });
}

void CompleteUnlockCraftingSlotSystem::CarryOut(const Request& request) {
  GameEntity* slot = _game.GetEntityWithUid(request.CraftingSlotUid);
  if (!slot) return;
  // No coins are taken here; the price is only passed on in the signal.
  slot->isAvailable(true);
  _signals.Fire(signals::SignalUnlockCraftSlot{.CraftSlotIndex = slot->index().Value,
                                               .StationType = request.StationType,
                                               .CoinPrice = request.Price,
                                               .CompleteActionSourceType = request.SourceType});
}

}  // namespace game::items
