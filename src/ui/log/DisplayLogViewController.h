#pragma once

#include <memory>

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/IQueueHelper.h"
#include "ui/framework/UiController.h"
#include "ui/log/DisplayLogView.h"

namespace ui::log {

// Shows the lines one after the other, also when several arrive at once.
class DisplayLogViewController : public UiController<DisplayLogView>,
                                 public engine::compose::IInitializable,
                                 public engine::compose::IDisposable {
 public:
  static constexpr float DelayTimeS = 1.7f;

  DisplayLogViewController(DisplayLogView& view, engine::compose::SignalBus& signals,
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
