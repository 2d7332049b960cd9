/*
 * Answers a revive request with two messages on the bus, one that opens the head-up display's
 * window and one that tells of the revival and whether it is a full one.
 */
#pragma once

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalRevive.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/world/GameSignals.h"

namespace game::interaction {

// The player is back, and so is his head-up display.
class SignalReviveSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalRevive> {
 public:
  SignalReviveSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalRevive()), _signals(signals) {}

 private:
  void CarryOut(const Request& revival) override {
    // Copied out of the request before anything is fired, so the listeners of the first message
    // cannot affect it.
    const signals::SignalRevive revived{.Full = revival.Full};
    // Goes first, so the window is asked for before the revival is announced.
    _signals.Fire(signals::SignalOpenWindow::Build<ui::windows::GameHudWindow>());
    _signals.Fire(revived);
  }

  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
