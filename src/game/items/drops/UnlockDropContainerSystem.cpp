/*
 * Opens the crate named in a request and announces it by a signal. Requests for a missing entity
 * or one that is no drop container are dropped.
 */
#include "game/items/drops/UnlockDropContainerSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Coins.h"
#include "game/items/CraftSignals.h"

namespace game::items {

void UnlockDropContainerSystem::CarryOut(const Request& request) {
  const auto& [uid, source] = request;
  ecs::GameEntity* container = _game.GetEntityWithUid(uid);
  if (!container || !container->isDropContainer()) return;

  const bool isPaidInCoins = source == ecs::CompleteActionSourceType::Coins;
  // Other ways of unlocking report a price of 0, even if the crate has one.
  const int price = isPaidInCoins && container->hasCoins() ? container->coins().Value : 0;
  // The price was read above, before RemoveCoins takes it off the crate.
  _signals.Fire(signals::SignalUnlockDropContainer{source, price});
  container->isLocked(false);
  if (container->hasCoins()) container->RemoveCoins();
  container->isInteracted(true);
}

}  // namespace game::items
