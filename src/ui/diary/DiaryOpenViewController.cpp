/*
 * Decides on which page the diary opens and keeps the sign beside the open button up to date. A
 * click leads to the rewards or the tasks, a signal leads to the notes, and three diary events
 * refresh the sign. The choice of page and the sign both rest on the service's count of rewards to
 * collect.
 */
#include "ui/diary/DiaryOpenViewController.h"

#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "quests/DiarySignals.h"

namespace ui::diary {

void DiaryOpenViewController::Initialize() {
  _heard.Add(View.ButtonOpen->Clicked().On([this] { OpenDiary(); }));
  _heard.Add(_signals.On<signals::SignalOpenDiaryNotes>([this](const auto&) { OpenNotes(); }));
  // Takes arguments of any kind and ignores them, so one handler fits all three events.
  const auto update = [this](const auto&...) { UpdateNotificationCounter(); };
  _heard.Add(_diary.OnQuestCompleted().On(update));
  _heard.Add(_diary.OnRewardCollected().On(update));
  _heard.Add(_diary.OnDiaryRecordUnlocked().On(update));
}

void DiaryOpenViewController::OpenDiary() {
  if (_diary.GetAvailableRewardsToCollect() > 0) {
    engine::LogInfo("[DiaryOpenViewController] OpenDiary -> levels and rewards");
    _navigationBar.OpenDiaryLevelsAndRewards(true);
  } else {
    engine::LogInfo("[DiaryOpenViewController] OpenDiary -> tasks");
    _navigationBar.OpenDiaryTasks(true);
  }
}

void DiaryOpenViewController::OpenNotes() {
  engine::LogInfo("[DiaryOpenViewController] OpenDiary -> notes");
  _navigationBar.OpenDiaryNotes(true);
}

void DiaryOpenViewController::UpdateNotificationCounter() {
  const int rewards = _diary.GetAvailableRewardsToCollect();
  View.Notification->SetActive(rewards > 0 || _diary.HasNonCompletedQuests());
  // Three waiting rewards give "3"; with none, an unfinished quest gives "!".
  View.TextNotificationLabel->SetText(rewards > 0 ? engine::ToText(rewards) : "!");
}

}  // namespace ui::diary
