/*
 * Lists the view controllers of the diary and of its reward pop-up, with the narrative tip added
 * first in both so that it lies above the diary's own panels.
 */
#include "ui/diary/DiaryCollectRewardViewController.h"
#include "ui/diary/DiaryNavigationBarViewController.h"
#include "ui/log/NarrativeTipViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void DiaryWindow::AddControllers() {
  AddController<log::NarrativeTipViewController>();
  AddController<diary::DiaryNavigationBarViewController>();
  AddController<diary::DiaryTasksViewController>();
  AddController<diary::DiaryMissionsViewController>();
  AddController<diary::DiaryLevelAndRewardsViewController>();
}

void DiaryCollectRewardPopup::AddControllers() {
  AddController<log::NarrativeTipViewController>();
  AddController<diary::DiaryCollectRewardViewController>();
}

}  // namespace ui::windows
