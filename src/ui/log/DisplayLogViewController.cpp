#include "ui/log/DisplayLogViewController.h"

#include "core/signals/MessageSignals.h"

namespace ui::log {

void DisplayLogViewController::Initialize() {
  _heard = _signals.On<signals::SignalDisplayLog>([this](const signals::SignalDisplayLog& line) {
    _queue->AddToQueue([this, line] { View.ShowMessage(line.Message, line.Icon); }, DelayTimeS);
  });
}

}  // namespace ui::log
