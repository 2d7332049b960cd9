#pragma once

#include <memory>

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/IQueueHelper.h"
#include "ui/framework/UiController.h"
#include "ui/log/NotificationView.h"

namespace ui::log {

// One notification at a time, with a short pause between two. They wait while another window is open.
class NotificationViewController : public UiController<NotificationView>,
                                   public engine::compose::IInitializable,
                                   public engine::compose::IDisposable {
 public:
  static constexpr float DurationShowS = 3;
  static constexpr float DelayTimeS = DurationShowS + 2.5f * NotificationView::DurationFadeS;

  NotificationViewController(NotificationView& view, engine::compose::SignalBus& signals,
                             std::unique_ptr<ui::IQueueHelper> queue)
      : UiController(view), _signals(signals), _queue(std::move(queue)) {}

  void Initialize() override;
  void Dispose() override { _queue->Reset(); }

 private:
  engine::compose::SignalBus& _signals;
  const std::unique_ptr<ui::IQueueHelper> _queue;
  engine::Subscription _heard;
};

}  // namespace ui::log
