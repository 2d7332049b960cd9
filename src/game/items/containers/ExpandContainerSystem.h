/*
 * Declares the system that answers requests for more slots. It checks the limit and hands the
 * offer to IExecuteActionService, whose callback makes the follow-up request. It needs the signal
 * bus for the alerts shown when the limit stands in the way.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/ExpandContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/items/IExecuteActionService.h"

namespace ecs {
class GameContext;
}

namespace game::items {

// Offers the player more slots, as far as the container may grow.
class ExpandContainerSystem : public ecs::RequestSystem<&ecs::ActionEntity::expandContainer> {
 public:
  ExpandContainerSystem(ecs::ActionContext& action, ecs::GameContext& game, IExecuteActionService& offers,
                        engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::ExpandContainer()),
        _action(action),
        _game(game),
        _offers(offers),
        _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;
  // Called after CarryOut has checked the limit, which Offer does not check again.
  void Offer(const Request& request, int price, const std::string& adPlace);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  IExecuteActionService& _offers;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
