#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/CompleteUnlockFuelSlot.h"
#include "ecs/model/action/UnlockFuelSlot.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace ecs {
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::items {

// Offers to unlock a slot for fuel. A slot without a price is unlocked by an advert.
class UnlockFuelSlotSystem : public ecs::RequestSystem<&ecs::ActionEntity::unlockFuelSlot> {
 public:
  UnlockFuelSlotSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::SignalContext& signal)
      : RequestSystem(action, ecs::ActionMatcher::UnlockFuelSlot()),
        _action(action),
        _game(game),
        _signal(signal) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
};

// Unlocks a slot that has been paid for.
class CompleteUnlockFuelSlotSystem : public ecs::RequestSystem<&ecs::ActionEntity::completeUnlockFuelSlot> {
 public:
  CompleteUnlockFuelSlotSystem(ecs::ActionContext& action, ecs::GameContext& game,
                               engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::CompleteUnlockFuelSlot()), _game(game), _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
