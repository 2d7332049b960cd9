/*
 * Switches between the three diary pages, which share one window. Each opening method shows its
 * page, hides the other two, and then asks for the window unless the bar is already active. Clicks
 * on the bookmarks pass false, while DiaryOpenViewController passes true so that the bookmark is
 * selected as well.
 */
#include "ui/diary/DiaryNavigationBarViewController.h"

#include "core/signals/WindowSignals.h"
#include "quests/MissionExtensions.h"
#include "ui/windows/GameWindows.h"

namespace ui::diary {

void DiaryNavigationBarViewController::Initialize() {
  _clicks.Add(
      View.ToggleDiaryLevelAndRewards->PointerClicked().On([this] { OpenDiaryLevelsAndRewards(false); }));
  _clicks.Add(View.ToggleDiaryTasks->PointerClicked().On([this] { OpenDiaryTasks(false); }));
  _clicks.Add(View.ToggleDiaryMissions->PointerClicked().On([this] { OpenDiaryNotes(false); }));
  _clicks.Add(View.ButtonClose->Clicked().On([this] { _signals.Fire(signals::SignalBackWindow{}); }));
}

void DiaryNavigationBarViewController::OpenDiaryLevelsAndRewards(bool setToggles) {
  if (setToggles) View.ToggleDiaryLevelAndRewards->IsOn.Set(true);
  _tasks.Hide();
  _missions.Hide();
  _rewards.Show();
  OpenWindow();
}

void DiaryNavigationBarViewController::OpenDiaryTasks(bool setToggles) {
  if (setToggles) View.ToggleDiaryTasks->IsOn.Set(true);
  _tasks.Show();
  _missions.Hide();
  _rewards.Hide();
  OpenWindow();
}

void DiaryNavigationBarViewController::OpenDiaryNotes(bool setToggles) {
  if (setToggles) View.ToggleDiaryMissions->IsOn.Set(true);
  _tasks.Hide();
  if (setToggles)  // the page opens by itself, for what is new there
    _missions.ShowWhatIsNew();
  else
    _missions.Show();
  _rewards.Hide();
  OpenWindow();
}

void DiaryNavigationBarViewController::OpenWindow() {
  // An active bar stands for an open window, so turning a page inside it fires no second request.
  if (!IsActive()) _signals.Fire(signals::SignalOpenWindow::Build<windows::DiaryWindow>());
}

void DiaryNavigationBarViewController::OnShow() {
  // Checked when the bar is shown, so a mission created while it is open does not bring up the
  // bookmark by itself.
  View.ToggleDiaryMissions->Owner().SetActive(::quests::HasCreatedMission(_mission));
}

}  // namespace ui::diary
