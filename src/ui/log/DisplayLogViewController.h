#pragma once

#include <list>
#include <memory>

#include "core/signals/MessageSignals.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/IQueueHelper.h"
#include "ui/framework/UiController.h"
#include "ui/log/DisplayLogView.h"

namespace ui::log {

// Shows the lines one after the other, also when several arrive at once. Equal ones that wait become one:
// after felling some trees the player would otherwise read a minute late that his bag is full. Only amounts
// say how many they were, as "+1 Wood ×3" does.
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
  struct Waiting {
    signals::SignalDisplayLog Line;
    int Times = 1;
  };
  void Add(const signals::SignalDisplayLog& line);
  void Show(const Waiting& waiting);

  engine::compose::SignalBus& _signals;
  const std::unique_ptr<ui::IQueueHelper> _queue;
  std::list<Waiting> _waiting;
  engine::Subscription _heard;
};

}  // namespace ui::log
