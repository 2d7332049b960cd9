#include "ui/log/DisplayLogViewController.h"

#include "engine/base/Format.h"

namespace ui::log {

using signals::SignalDisplayLog;

void DisplayLogViewController::Initialize() {
  _heard = _signals.On<SignalDisplayLog>([this](const SignalDisplayLog& line) { Add(line); });
}

void DisplayLogViewController::Add(const SignalDisplayLog& line) {
  for (Waiting& waiting : _waiting)
    if (waiting.Line.Message == line.Message) {
      ++waiting.Times;
      return;
    }
  const auto added = _waiting.insert(_waiting.end(), {line});
  _queue->AddToQueue(
      [this, added] {
        Show(*added);
        _waiting.erase(added);
      },
      DelayTimeS);
}

void DisplayLogViewController::Show(const Waiting& waiting) {
  const std::string& message = waiting.Line.Message;
  View.ShowMessage(waiting.Times > 1 ? engine::Format("{0} ×{1}", message, waiting.Times) : message,
                   waiting.Line.Icon);
}

}  // namespace ui::log
