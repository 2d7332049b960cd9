#pragma once

#include "core/signals/GameWindows.h"
#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "engine/compose/SignalBus.h"

namespace core {

// Tells the player something that he has to know before he goes on.
inline void ShowAlert(engine::compose::SignalBus& signals, std::string message) {
  signals.Fire(signals::SignalAlert{std::move(message)});
  signals.Fire(signals::SignalOpenWindow::Build<ui::windows::AlertWindow>());
}

}  // namespace core
