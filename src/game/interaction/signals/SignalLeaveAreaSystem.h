/*
 * Passes the warning about leaving the area on to the signal bus. The base class hands over the
 * request, from which only the seconds left are taken.
 */
#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalLeaveArea.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/HudSignals.h"

namespace game::interaction {

class SignalLeaveAreaSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalLeaveArea> {
 public:
  SignalLeaveAreaSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalLeaveArea()), _signals(signals) {}

 private:
  void CarryOut(const Request& warning) override {
    // The value goes on unchanged; any rounding or counting down happens elsewhere.
    _signals.Fire(signals::SignalLeaveArea{warning.SecondsBeforeDeath});
  }

  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
