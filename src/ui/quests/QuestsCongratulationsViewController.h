/*
 * Holds what the points notice needs between signals: its own queue and two subscriptions, which
 * Initialize fills.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/IQueueHelper.h"
#include "ui/framework/UiController.h"
#include "ui/quests/QuestsCongratulationsView.h"

namespace ui::quests {

// Shows itself without a window, so that it is visible over all of them.
class QuestsCongratulationsViewController : public UiController<QuestsCongratulationsView>,
                                            public engine::compose::IInitializable,
                                            public engine::compose::IDisposable {
 public:
  QuestsCongratulationsViewController(QuestsCongratulationsView& view, engine::compose::SignalBus& signals,
                                      std::unique_ptr<ui::IQueueHelper> queue)
      : UiController(view), _signals(signals), _queue(std::move(queue)) {}

  void Initialize() override;
  // Queued notices hold a pointer to this controller, so they are dropped when its work ends.
  void Dispose() override { _queue->Reset(); }

 private:
  engine::compose::SignalBus& _signals;
  // Owned by this controller alone, so resetting it touches no one else's notices.
  std::unique_ptr<ui::IQueueHelper> _queue;
  // Kept as a member because the handler uses the view for as long as it listens.
  engine::Subscription _windows;
  engine::Subscription _completed;
};

}  // namespace ui::quests
