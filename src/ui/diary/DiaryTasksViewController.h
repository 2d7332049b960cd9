/*
 * Declares the controller of the day page, which reads from the diary service and reports page
 * views and paging on the signal bus. It handles two lifetimes: the subscriptions in _heard last
 * from Initialize to Dispose, while the countdown starts in Show and may end much earlier.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"
#include "quests/IDiaryService.h"
#include "ui/diary/DiaryTasksView.h"
#include "ui/framework/UiController.h"

namespace ui::diary {

class DiaryTasksViewController : public UiController<DiaryTasksView>,
                                 public engine::compose::IInitializable,
                                 public engine::compose::IDisposable {
 public:
  DiaryTasksViewController(DiaryTasksView& view, ::quests::IDiaryService& diary,
                           engine::compose::SignalBus& signals, engine::streams::Scheduler& scheduler)
      : UiController(view), _diary(diary), _signals(signals), _scheduler(scheduler) {}

  void Initialize() override;
  void Dispose() override;

  void Show();  // today's page
  void Hide();
  void UpdateRecord(int day);
  void GoPreviousRecord();
  void GoNextRecord();
  void UnlockNextDayTasksForCoins();

 protected:
  // The navigation bar calls Hide when it turns to another page, so hiding the view itself has to
  // end the timer here.
  void OnHide() override { _countdown.End(); }

 private:
  void UpdateQuest(const ::quests::DiaryQuestModel& quest);
  void OnRecordUnlocked(int day);
  void ShowTimeLeft();

  ::quests::IDiaryService& _diary;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  engine::streams::Subscriptions _heard;
  engine::Subscription _countdown;
};

}  // namespace ui::diary
