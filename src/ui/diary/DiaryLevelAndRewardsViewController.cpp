/*
 * Fills the diary's panel with the player's progress and the rewards of the levels. Show refreshes
 * both halves before it makes the panel visible and reports it, while a collected reward refreshes
 * only the rewards. Collecting itself is left to the popup that the button opens.
 */
#include "ui/diary/DiaryLevelAndRewardsViewController.h"

#include "core/signals/WindowSignals.h"
#include "engine/base/Format.h"
#include "engine/base/NumberText.h"
#include "quests/DiarySignals.h"
#include "ui/diary/QuestElement.h"
#include "ui/windows/GameWindows.h"

namespace ui::diary {

void DiaryLevelAndRewardsViewController::Initialize() {
  _heard.Add(View.AreaClose->Clicked().On([this] { _signals.Fire(signals::SignalBackWindow{}); }));
  _heard.Add(View.ButtonCollectAvailable->Clicked().On(
      [this] { _signals.Fire(signals::SignalOpenWindow::Build<windows::DiaryCollectRewardPopup>()); }));
  _heard.Add(_diary.OnRewardCollected().On([this](const auto&) { UpdateRewards(); }));
}

void DiaryLevelAndRewardsViewController::Show() {
  // Kept for the signal below, which reports the same progress that the slider shows.
  const float progress = UpdateLevelsAndPoints();
  UpdateRewards();
  View.Root->SetActive(true);
  _signals.Fire(signals::SignalDiaryLevelAndRewardsDisplayed{
      _diary.GetCurrentLevel(), _diary.GetCurrentPoints(), progress, _diary.GetDiaryType(),
      _diary.GetTotalCollectedRewardsPerLevel()});
}

float DiaryLevelAndRewardsViewController::UpdateLevelsAndPoints() {
  const int level = _diary.GetCurrentLevel();
  const int points = _diary.GetCurrentPoints();
  const auto reached = _diaryBase.GetPointsByLevel(level);
  // A level without an entry in the settings leaves the old texts and slider in place, and -1 goes
  // into the signal.
  if (!reached) return -1;
  const auto next = _diaryBase.GetPointsByLevel(level + 1);
  // Counts only the points within the level: with 100 reached, 250 next and 160 points it is 60 /
  // 150 = 0.4, and the text reads 160/250. After the last level it is 0.
  const float progress =
      next ? static_cast<float>(points - *reached) / static_cast<float>(*next - *reached) : 0;
  View.Points->SetText(next ? engine::Format("{0}/{1}", points, *next) : engine::ToText(points));
  View.SliderLevelProgress->SetValue(progress);
  View.CurrentLevel->SetText(engine::ToText(level));
  View.NextLevel->SetText(engine::ToText(level + 1));
  return progress;
}

void DiaryLevelAndRewardsViewController::UpdateRewards() {
  const int count = _diary.GetAvailableRewardsToCollect();
  View.ButtonCollectAvailable->Interactable = count > 0;
  View.NotificationObject->SetActive(count > 0);
  View.TextRewardsAvailableCount->SetText(engine::ToText(count));
  FillRows(View.Rewards, _diary.GetLevelToRewardModels(),
           [this](DiaryLevelRewardElement& row, const ecs::DiaryLevelRewardModel& level) {
             row.SetRewards(level, _diary.GetCurrentLevel(), _icons);
           });
}

}  // namespace ui::diary
