#include "ui/log/NotificationViewController.h"

#include "core/signals/MessageSignals.h"

namespace ui::log {

void NotificationViewController::Initialize() {
  View.CanvasGroup->Alpha = 0;
  _heard = _signals.On<signals::SignalShowNotification>([this](const signals::SignalShowNotification& news) {
    _queue->AddToQueueCondition([this, news] { View.ShowMessage(news.Message, DurationShowS); },
                                [this] { return InFocus(); }, DelayTimeS);
  });
}

}  // namespace ui::log
