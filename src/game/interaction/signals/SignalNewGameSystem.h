/*
 * Turns a wish for a new game, raised as a flagged signal entity, into a message on the bus. It
 * resets nothing itself; whoever listens to the message has to.
 */
#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/GameSignals.h"

namespace game::interaction {

// Lets a system begin the game anew, as a button of a window does.
class SignalNewGameSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalNewGameSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalNewGame().Added()}), _signals(signals) {}

 protected:
  // A wish already marked as destroyed is passed over, so it cannot start another game.
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.isSignalNewGame() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> wishes) override {
    for (ecs::SignalEntity& wish : wishes) {
      // Marked first, so the wish is spent before listeners begin to act on the message.
      wish.isDestroyed(true);
      _signals.Fire(signals::SignalNewGame{});
    }
  }

 private:
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
