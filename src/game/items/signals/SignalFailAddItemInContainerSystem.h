#pragma once

#include "core/services/HintTexts.h"
#include "ecs/model/signal/SignalFailAddItemToContainer.h"
#include "game/items/signals/DeliverSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

// Offers the player one more slot when something did not fit into his bag, as long as the bag may grow.
class SignalFailAddItemInContainerSystem
    : public DeliverSystem<&ecs::SignalEntity::signalFailAddItemToContainer> {
 public:
  SignalFailAddItemInContainerSystem(ecs::SignalContext& signal, ecs::GameContext& game,
                                     ecs::ActionContext& action, engine::compose::SignalBus& signals)
      : DeliverSystem(signal, ecs::SignalMatcher::SignalFailAddItemToContainer(), signals),
        _game(game),
        _action(action),
        _signals(signals) {}

 private:
  void Deliver(const signals::SignalFailAddItemToContainer& failure) override;

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  engine::compose::SignalBus& _signals;
  const core::HintTexts& _texts = core::HintTexts::GetTexts(core::EHintType::ExpandInventory);
};

}  // namespace game::items
