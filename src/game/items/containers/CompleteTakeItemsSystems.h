/*
 * Two request systems close the taking of things out of a container, one for a plain take and one
 * for a multiplied take. Both read the container uid and the source from their request and hand
 * them to a Leftovers of their own, so the handling of what remains is written once. They differ
 * in the multiplier and in the advert flag that they pass. Leftovers holds references, so the
 * contexts, the service and the bus must outlive the systems.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/CompleteTakeAllItemsFromContainer.h"
#include "ecs/model/action/CompleteTakeDoubleItemsFromContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/items/CraftSignals.h"
#include "game/items/IContainerService.h"

namespace ecs {
class GameContext;
}

namespace game::items {

// Ends "take all" and "take double". When stacks did not fit into the player's bag, they stay in the
// container, and the player is offered the slots that they need.
class Leftovers {
 public:
  Leftovers(ecs::ActionContext& action, ecs::GameContext& game, IContainerService& containerService,
            engine::compose::SignalBus& signals)
      : _action(action), _game(game), _containerService(containerService), _signals(signals) {}

  void Complete(ecs::Uid container, ecs::ItemToContainerSource source, int multiplier, bool isForAdvert);

 private:
  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  IContainerService& _containerService;
  engine::compose::SignalBus& _signals;
};

class CompleteTakeAllItemsFromContainerSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::completeTakeAllItemsFromContainer> {
 public:
  CompleteTakeAllItemsFromContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                          IContainerService& containerService,
                                          engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::CompleteTakeAllItemsFromContainer()),
        _leftovers(action, game, containerService, signals) {}

 private:
  void CarryOut(const Request& request) override {
    // A plain take multiplies nothing, so the factor is fixed at 1 and the advert flag is off.
    _leftovers.Complete(request.ContainerUid, request.ItemToContainerSource, 1, false);
  }

  Leftovers _leftovers;
};

class CompleteTakeDoubleItemsFromContainerSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::completeTakeDoubleItemsFromContainer> {
 public:
  CompleteTakeDoubleItemsFromContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                             IContainerService& containerService,
                                             engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::CompleteTakeDoubleItemsFromContainer()),
        _leftovers(action, game, containerService, signals) {}

 private:
  void CarryOut(const Request& request) override {
    // The factor comes with the request and is not fixed at two, whatever the name of the system
    // suggests. The advert flag is on.
    _leftovers.Complete(request.ContainerUid, request.ItemToContainerSource, request.Multiplier, true);
  }

  Leftovers _leftovers;
};

}  // namespace game::items
