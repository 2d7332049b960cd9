/*
 * Shows a notice for each completed diary quest, one after another through a queue, and moves the
 * notice whenever a window becomes active.
 */
#include "ui/quests/QuestsCongratulationsViewController.h"

#include "core/signals/WindowSignals.h"
#include "quests/DiarySignals.h"
#include "ui/framework/IWindow.h"

namespace ui::quests {
namespace {

constexpr float Shown = 2;
// A notice takes 0.7 + 2 + 0.7 = 3.4 seconds. The distance is 0.7 * 2.5 + 2 = 3.75, which leaves
// 0.35 seconds between two.
constexpr float Distance = QuestsCongratulationsView::FadeSeconds * 2.5f + Shown;

}  // namespace

void QuestsCongratulationsViewController::Initialize() {
  View.SetStateHide();
  SetState({.IsActive = true});
  ProcessState();
  // Each window that opens or comes back lays its own panels on top.
  _windows = _signals.On<signals::SignalActiveWindow>([this](const signals::SignalActiveWindow& active) {
    View.SetOrder(0);
    View.StandAboveWindows(!dynamic_cast<const IPlayed*>(active.Window));
  });
  _completed = _signals.On<signals::SignalDiaryQuestCompleted>([this](const auto& task) {
    // The points are copied, as the signal is gone when the queue gets to them.
    _queue->AddToQueueCondition([this, points = task.RewardPoints] { View.ShowMessage(points, Shown); },
                                [] { return true; }, Distance);
  });
}

}  // namespace ui::quests
