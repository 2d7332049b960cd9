#include "ui/quests/QuestsCongratulationsViewController.h"

#include "quests/DiarySignals.h"

namespace ui::quests {
namespace {

constexpr float Shown = 2;
constexpr float Distance = QuestsCongratulationsView::FadeSeconds * 2.5f + Shown;

}  // namespace

void QuestsCongratulationsViewController::Initialize() {
  View.SetStateHide();
  SetState({.IsActive = true});
  ProcessStateOrder();
  ProcessState();
  _completed = _signals.On<signals::SignalDiaryQuestCompleted>([this](const auto& task) {
    _queue->AddToQueueCondition([this, points = task.RewardPoints] { View.ShowMessage(points, Shown); },
                                [] { return true; }, Distance);
  });
}

}  // namespace ui::quests
