/*
 * Collects log signals in a list and lets the queue show them one by one, DelayTimeS apart. An
 * entry stays in the list until its turn, and until then equal messages only raise its count.
 */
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
  // Iterators of a std::list stay valid while other entries come and go, so the queued action can
  // keep this one.
  const auto added = _waiting.insert(_waiting.end(), {line});
  _queue->AddToQueue(
      [this, added] {
        Show(*added);
        _waiting.erase(added);
      },
      DelayTimeS);
}

void DisplayLogViewController::Show(const Waiting& waiting) {
  std::string message = waiting.Line.Message;
  // Any digit makes the message an amount: "+1 Wood" with Times 3 becomes "+1 Wood ×3", while a
  // text without digits is shown once, uncounted.
  const bool isAmount = message.find_first_of("0123456789") != std::string::npos;
  if (isAmount && waiting.Times > 1) message = engine::Format("{0} ×{1}", message, waiting.Times);
  View.ShowMessage(message, waiting.Line.Icon);
}

}  // namespace ui::log
