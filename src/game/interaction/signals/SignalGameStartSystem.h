/*
 * Declares the system that handles a game start request. CarryOut creates entities in the tutorial
 * context and, for a first start, in the action context, and then fires a message on the bus.
 */
#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalGameStart.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace ecs {
class ActionContext;
class TutorialContext;
}  // namespace ecs

namespace game::interaction {

// Fires the signal that the game has started, once the world is there.
class SignalGameStartSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalGameStart> {
 public:
  // The signal context goes only to the base class, which watches it for requests; this class
  // keeps the other three.
  SignalGameStartSystem(ecs::SignalContext& signal, ecs::ActionContext& action,
                        ecs::TutorialContext& tutorial, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalGameStart()),
        _action(action),
        _tutorial(tutorial),
        _signals(signals) {}

 private:
  void CarryOut(const Request& start) override;

  ecs::ActionContext& _action;
  ecs::TutorialContext& _tutorial;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
