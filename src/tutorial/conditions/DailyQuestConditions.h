#pragma once

#include "quests/DailyQuestSignals.h"
#include "tutorial/conditions/WindowConditions.h"
#include "ui/quests/DailyQuestView.h"

// Conditions on daily quests, for the lesson about them and for scenarios.
namespace tutorial {

class DailyQuestClaimCondition : public SignalCondition<signals::SignalClaimQuest> {
 public:
  explicit DailyQuestClaimCondition(engine::compose::SignalBus& signals)
      : SignalCondition(signals, [](const signals::SignalClaimQuest&) { return true; }) {}
};

class DailyQuestCompleteCondition : public SignalCondition<signals::SignalCompleteQuest> {
 public:
  explicit DailyQuestCompleteCondition(engine::compose::SignalBus& signals)
      : SignalCondition(signals, [](const signals::SignalCompleteQuest&) { return true; }) {}
};

// The player lets the panel slide out or in.
class DailyQuestShowHideCondition : public UiBehaviourClickedCondition {
 public:
  explicit DailyQuestShowHideCondition(const ui::quests::DailyQuestView& view)
      : UiBehaviourClickedCondition(*view.ShowHideButton) {}
};

}  // namespace tutorial
