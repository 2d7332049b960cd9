/*
 * Leads the player through the levels whose rewards are ready, one at a time. Each round shows the
 * first ready level, asks the diary to grant it on a press, plays the row's animation once the
 * grant is confirmed, and asks the diary for the next. With levels 2 and 3 ready it shows 2, then
 * 3, then closes. Two flags tell a collection under way from one that was cut off by hiding the
 * panel.
 */
#include "ui/diary/DiaryCollectRewardViewController.h"

#include <utility>

#include "core/settings/DiaryLevelRewardVo.h"
#include "core/signals/WindowSignals.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "quests/DiarySignals.h"
#include "ui/framework/UiMotions.h"

namespace ui::diary {
namespace {

using LevelReward = std::optional<ecs::DiaryLevelRewardModel>;

void Log(std::string_view what, const LevelReward& level) {
  std::string text;
  if (level)
    text =
        engine::Format("DiaryLevelRewardVo: {0}, RegularCollected: {1}, FullCollected: {2}",
                       level->DiaryLevelRewardVo->DiaryLevel, level->RegularCollected, level->FullCollected);
  engine::LogInfo(
      engine::Format("[DiaryCollectRewardViewController] {0}, levelRewardModel: {1}", what, text));
}

}  // namespace

void DiaryCollectRewardViewController::Initialize() {
  // GetItems()[0] later relies on this row, so Initialize has to run before a level is shown or
  // collected.
  const DiaryLevelRewardElement& row = View.Reward.Create();
  row.ImageEven->SetActive(false);
  row.TextLevel->Owner().SetActive(false);  // the caption shows the level already
  _clicks.Add(View.ButtonCollect->Clicked().On([this] { Collect(); }));
  _clicks.Add(View.ButtonClose->Clicked().On([this] { Close(); }));
}

void DiaryCollectRewardViewController::OnShow() {
  const LevelReward level = _diary.GetFirstReadyToCollectLevelRewardModel();
  Log("ShowReward", level);
  // The flag is cleared as it is read, so it excuses a single empty OnShow; the next one throws.
  // Closing waits a frame, so the signal is not sent from inside OnShow.
  if (!level && std::exchange(_wasCollecting, false)) {  // they were granted under an alert
    _closing = _scheduler.AfterFrames(1, [this] { Close(); });
    return;
  }
  if (!level) throw engine::Error("[DiaryCollectRewardViewController] OnShow ->  levelRewardModel is null");
  ShowReward(*level);
}

// Ends only the animation. The diary grants the rewards also when the player closes the panel early.
void DiaryCollectRewardViewController::OnHide() {
  _collecting.Kill();
  _wasCollecting = std::exchange(_isCollecting, false);
}

void DiaryCollectRewardViewController::ShowReward(const ecs::DiaryLevelRewardModel& level) {
  const int number = level.DiaryLevelRewardVo->DiaryLevel;
  View.Caption->SetText(engine::Format("REWARDS FOR LEVEL {0}", number));
  View.Reward.GetItems()[0]->SetRewards(level, _diary.GetCurrentLevel(), _icons);
  _signals.Fire(signals::SignalDiaryCollectRewardPopupDisplayed{number, _diary.GetDiaryType()});
  _appearing.Kill(engine::tween::Stop::AtItsEnd);  // else it would stay a little larger
  _appearing = _tweens.Play(FadeIn(*View.Body, *View.CanvasGroup));
}

void DiaryCollectRewardViewController::Collect() {
  if (_isCollecting || !IsActive()) return;
  const LevelReward level = _diary.GetFirstReadyToCollectLevelRewardModel();
  Log("CollectReward", level);
  if (!level) return;
  // Has to be set before the diary is asked: OnAnswer drops an answer while it is false, even one
  // that comes before CollectReward returns.
  _isCollecting = true;
  _diary.CollectReward(*level, [this](bool isCollected) { OnAnswer(isCollected); });
}

void DiaryCollectRewardViewController::OnAnswer(bool isCollected) {
  if (!_isCollecting) return;  // the player has closed the panel meanwhile
  if (!isCollected) return Close();
  _collecting = _tweens.Play(View.Reward.GetItems()[0]->Collect().OnComplete([this] { GoOn(); }));
}

void DiaryCollectRewardViewController::GoOn() {
  // Cleared first, so the next level can be collected, and so OnHide does not take a finished
  // collection for one that was cut off.
  _isCollecting = false;
  const LevelReward next = _diary.GetFirstReadyToCollectLevelRewardModel();
  Log("CollectReward callback", next);
  if (next)
    ShowReward(*next);
  else
    Close();
}

void DiaryCollectRewardViewController::Close() {
  _signals.Fire(signals::SignalCloseWindowOf{this});
}

}  // namespace ui::diary
