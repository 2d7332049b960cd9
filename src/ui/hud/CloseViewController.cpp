/*
 * Turns a click on the close button into a SignalBackWindow on the bus.
 */
#include "ui/hud/CloseViewController.h"

#include "core/signals/WindowSignals.h"

namespace ui::hud {

void CloseViewController::Initialize() {
  _click = View.ButtonClose->Clicked().On([this] { _signals.Fire(signals::SignalBackWindow{}); });
}

}  // namespace ui::hud
