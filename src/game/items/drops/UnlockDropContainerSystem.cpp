#include "game/items/drops/UnlockDropContainerSystem.h"

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/UnlockDropContainer.h"
#include "ecs/model/game/Coins.h"
#include "game/items/CraftSignals.h"

namespace game::items {

UnlockDropContainerSystem::UnlockDropContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                                     engine::compose::SignalBus& signals)
    : ReactiveSystem(action, {ecs::ActionMatcher::UnlockDropContainer().Added()}),
      _game(game),
      _signals(signals) {}

void UnlockDropContainerSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    request.isDestroyed(true);
    const auto& [uid, source] = request.unlockDropContainer();
    ecs::GameEntity* container = _game.GetEntityWithUid(uid);
    if (!container || !container->isDropContainer()) continue;

    const bool isPaidInCoins = source == ecs::CompleteActionSourceType::Coins;
    const int price = isPaidInCoins && container->hasCoins() ? container->coins().Value : 0;
    _signals.Fire(signals::SignalUnlockDropContainer{source, price});
    container->isLocked(false);
    if (container->hasCoins()) container->RemoveCoins();
    container->isInteracted(true);
  }
}

}  // namespace game::items
