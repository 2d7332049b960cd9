/*
 * Ties the daily quest panel to the daily quest service. Fold requests go to the view, claims go
 * to the service, and each claim names its quest by the index that the view holds at that moment.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/streams/Subscriptions.h"
#include "quests/daily/IDailyQuestService.h"
#include "ui/framework/UiController.h"
#include "ui/quests/DailyQuestView.h"

namespace ui::quests {

// Shows the daily quests one after the other.
class DailyQuestViewController : public UiController<DailyQuestView>,
                                 public engine::compose::IInitializable,
                                 public engine::compose::IDisposable {
 public:
  DailyQuestViewController(DailyQuestView& view, ::quests::IDailyQuestService& quests)
      : UiController(view), _quests(quests) {}

  void Initialize() override;
  void Dispose() override;

  // For lessons and scenarios.
  void Expand() {
    // Asked again while the panel is open, this does nothing, so callers need not know its state.
    if (View.Collapsed) View.Expand();
  }
  void Collapse() {
    if (!View.Collapsed) View.Collapse();
  }
  // The two claims differ only in the flag.
  void Claim() { _quests.ClaimQuest(View.QuestIndex, false); }
  void ClaimX2() { _quests.ClaimQuest(View.QuestIndex, true); }

 private:
  void ShowCurrentQuest();
  void FillIn();
  void SetProgress(ecs::QuestProgress progress);

  ::quests::IDailyQuestService& _quests;
  engine::streams::Subscriptions _heard;
  engine::Subscription _progress;
};

}  // namespace ui::quests
