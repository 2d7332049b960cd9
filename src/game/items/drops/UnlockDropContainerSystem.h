/*
 * Declares the system that carries out requests to unlock a crate. It changes the crate in the
 * game context and tells the rest of the game through the signal bus.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/UnlockDropContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace ecs {
class GameContext;
}

namespace game::items {

// Opens a locked crate that has been paid for.
class UnlockDropContainerSystem : public ecs::RequestSystem<&ecs::ActionEntity::unlockDropContainer> {
 public:
  UnlockDropContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                            engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::UnlockDropContainer()), _game(game), _signals(signals) {}

 private:
  // The request holds the crate's uid and the way it was unlocked.
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
