/*
 * Declares the system that takes damage requests from the signal context and reports them on the
 * bus. The base class picks the requests and hands each to CarryOut, which looks up the entities
 * involved in the game context.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalDamage.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace game::interaction {

// Tells who hits the player, and what he hits.
class SignalDamageSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalDamage> {
 public:
  SignalDamageSystem(ecs::SignalContext& signal, ecs::GameContext& game, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalDamage()), _game(game), _signals(signals) {}

 private:
  void CarryOut(const Request& damage) override;

  // Only read here: hits are reported, not applied.
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
