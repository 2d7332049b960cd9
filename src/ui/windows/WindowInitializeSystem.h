/*
 * Fires a single signal that asks for GameHudWindow when the entity systems are initialized. It
 * borrows the bus by reference, so the bus must outlive the system.
 */
#pragma once

#include "core/signals/WindowSignals.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/Systems.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

// Opens the head-up display when the game begins.
class WindowInitializeSystem : public engine::entities::IInitializeSystem {
 public:
  explicit WindowInitializeSystem(engine::compose::SignalBus& signals) : _signals(signals) {}
  void Initialize() override { _signals.Fire(signals::SignalOpenWindow::Build<GameHudWindow>()); }

 private:
  engine::compose::SignalBus& _signals;
};

}  // namespace ui::windows
