#pragma once

#include "engine/compose/SignalBus.h"
#include "ui/framework/MessageSignals.h"
#include "ui/framework/WindowSignals.h"

namespace ui {

namespace windows {
struct AlertWindow;
}

// Tells the player something that he has to know before he goes on.
inline void ShowAlert(engine::compose::SignalBus& signals, std::string message) {
  signals.Fire(signals::SignalAlert{std::move(message)});
  signals.Fire(signals::SignalOpenWindow::Build<windows::AlertWindow>());
}

}  // namespace ui
