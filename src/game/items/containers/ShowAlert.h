/*
 * Shows a message to the player by firing the text first and then the signal that opens the alert
 * window.
 */
#pragma once

#include "engine/compose/SignalBus.h"
#include "ui/framework/MessageSignals.h"
#include "ui/framework/WindowSignals.h"

namespace ui::windows {
struct AlertWindow;
}

namespace game::items {

inline void ShowAlert(engine::compose::SignalBus& signals, std::string message) {
  signals.Fire(signals::SignalAlert{std::move(message)});
  signals.Fire(signals::SignalOpenWindow::Build<ui::windows::AlertWindow>());
}

}  // namespace game::items
