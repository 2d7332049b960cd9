/*
 * Shows one diary day with its quests, pages between days and counts down to the next record. Show
 * draws the current day and starts a repeating timer, which Hide, OnHide and Dispose end. Paging
 * goes through UpdateRecord, which keeps the shown day in View.Day for the next step. Quest events
 * refill the matching row, and an unlocked record takes over the page.
 */
#include "ui/diary/DiaryTasksViewController.h"

#include "core/signals/WindowSignals.h"
#include "engine/base/Durations.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "quests/DiarySignals.h"

namespace ui::diary {
namespace {

void Fill(QuestElement& row, const ::quests::DiaryQuestModel& quest) {
  // Kept in the row so that UpdateQuest can find it when the quest changes.
  row.QuestIndex = quest.DiaryQuestVo.Index;
  row.ShowQuest(quest.DiaryQuestVo.Description, quest.CompleteCondition->GetProgress(),
                quest.CompleteCondition->Completed());
  row.TextRewardPoints->SetText(engine::ToText(quest.DiaryQuestVo.Reward.Amount));
}

}  // namespace

void DiaryTasksViewController::Initialize() {
  _heard.Add(View.AreaClose->Clicked().On([this] { _signals.Fire(signals::SignalBackWindow{}); }));
  _heard.Add(View.ButtonPreviousRecord->Clicked().On([this] { GoPreviousRecord(); }));
  _heard.Add(View.ButtonNextRecord->Clicked().On([this] { GoNextRecord(); }));
  _heard.Add(View.ButtonAddTasks->Clicked().On([this] { UnlockNextDayTasksForCoins(); }));
  _heard.Add(_diary.OnQuestUpdated().On([this](const auto& quest) { UpdateQuest(quest); }));
  _heard.Add(_diary.OnQuestCompleted().On([this](const auto& quest) { UpdateQuest(quest); }));
  _heard.Add(_diary.OnDiaryRecordUnlocked().On([this](int day) { OnRecordUnlocked(day); }));
}

void DiaryTasksViewController::Dispose() {
  _heard.Clear();
  // The timer's callback uses this controller, so it has to end together with the subscriptions.
  _countdown.End();
}

void DiaryTasksViewController::Show() {
  const int day = _diary.GetCurrentDay();
  UpdateRecord(day);
  View.Root->SetActive(true);
  _signals.Fire(
      signals::SignalDiaryQuestsDisplayed{day, _diary.GetCompletedQuests(day), _diary.GetDiaryType()});
  // The timer must be stored before ShowTimeLeft is called, because that call ends it at once when
  // there is no time to count.
  _countdown = _scheduler.EveryRealTime(1, [this] { ShowTimeLeft(); });
  ShowTimeLeft();
}

void DiaryTasksViewController::Hide() {
  View.Root->SetActive(false);
  _countdown.End();
}

// The day may change while the page is open, at midnight or when the clock is set.
void DiaryTasksViewController::ShowTimeLeft() {
  // Asked again on each tick along with the time, so the button follows a change of day.
  View.ButtonAddTasks->Interactable = _diary.CanUnlockNextDayTasksForCoins();
  const auto left = _diary.CalcTimeTillRefreshNextRecord();
  View.RefreshNextRecord->SetActive(left.has_value());
  View.NoFurtherRecords->SetActive(!left);
  // Without a time there is nothing to count, so the timer ends itself; the next Show starts a new
  // one.
  if (left)
    View.TextRefreshNextRecordTime->SetText(engine::TimeSpanToString(*left));
  else
    _countdown.End();
}

void DiaryTasksViewController::UpdateRecord(int day) {
  const core::settings::DiaryRecordVo& record = _diary.GetRecordByDay(day);
  engine::LogInfo(engine::Format("[DiaryTasksViewController] UpdateRecord, cur day: {0}, record day: {1} {2}",
                                 day, record.Day, record.Title));
  // From here on the day is taken from the record and not from the argument, so text, buttons and
  // quests agree whatever record the service returned.
  View.Day = record.Day;
  View.Title->SetText(record.Title);
  View.Description->SetText(record.Description);
  View.RecordDay->SetText(engine::Format("DAY {0}", record.Day));
  View.PageNumber->SetText(engine::ToText(record.Day));
  // With day 3 as the last available one, day 1 leads only forward, day 2 both ways and day 3 only
  // back. GoPreviousRecord and GoNextRecord do not check the range themselves and rely on these
  // two flags.
  View.ButtonPreviousRecord->Interactable = record.Day > 1;
  View.ButtonNextRecord->Interactable = record.Day < _diary.GetLastAvailableRecordDay();

  FillRows(View.Quests, _diary.GetQuestsByRecordDay(record.Day),
           [](QuestElement& row, const ::quests::DiaryQuestModel* quest) { Fill(row, *quest); });
}

void DiaryTasksViewController::UpdateQuest(const ::quests::DiaryQuestModel& quest) {
  // When no row has the quest's index, nothing is redrawn.
  for (QuestElement* row : View.Quests.GetItems())
    if (row->QuestIndex == quest.DiaryQuestVo.Index) Fill(*row, quest);
}

void DiaryTasksViewController::GoPreviousRecord() {
  engine::LogInfo(engine::Format("[DiaryTasksViewController] GoPreviousRecord, view day : {0}", View.Day));
  UpdateRecord(View.Day - 1);
  // UpdateRecord has already moved View.Day, so the signal carries the day arrived at: going back
  // from day 3 reports day 2.
  _signals.Fire(signals::SignalDiaryQuestsRecordPrevious{View.Day, _diary.GetDiaryType()});
}

void DiaryTasksViewController::GoNextRecord() {
  engine::LogInfo(engine::Format("[DiaryTasksViewController] GoNextRecord, view day : {0}", View.Day));
  UpdateRecord(View.Day + 1);
  _signals.Fire(signals::SignalDiaryQuestsRecordNext{View.Day, _diary.GetDiaryType()});
}

void DiaryTasksViewController::UnlockNextDayTasksForCoins() {
  engine::LogInfo("[DiaryTasksViewController] UnlockNextDayTasksForCoins");
  // Nothing is redrawn here; the page changes in OnRecordUnlocked, once the service reports the
  // new record.
  _diary.UnlockNextDayTasksForCoins();
}

void DiaryTasksViewController::OnRecordUnlocked(int day) {
  engine::LogInfo(engine::Format("[DiaryTasksViewController] OnRecordUnlocked, day: {0}", day));
  // Moves to the unlocked day even when an older one was being read. It also runs while the page
  // is hidden, without making it visible.
  UpdateRecord(day);
  ShowTimeLeft();
}

}  // namespace ui::diary
