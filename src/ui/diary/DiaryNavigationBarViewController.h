/*
 * Declares the controller that decides which of the three diary pages is visible. The page
 * controllers come in as references, and the opening methods show one of them and hide the others.
 * Bookmark clicks and DiaryOpenViewController both end in these methods, which differ for them
 * only in the setToggles argument.
 */
#pragma once

#include "engine/streams/Subscriptions.h"
#include "ui/diary/DiaryLevelAndRewardsViewController.h"
#include "ui/diary/DiaryMissionsViewController.h"
#include "ui/diary/DiaryNavigationBarView.h"
#include "ui/diary/DiaryTasksViewController.h"

namespace ecs {
class MissionContext;
}  // namespace ecs

namespace ui::diary {

// Turns the pages, and opens the diary when it is closed.
class DiaryNavigationBarViewController : public UiController<DiaryNavigationBarView>,
                                         public engine::compose::IInitializable {
 public:
  DiaryNavigationBarViewController(DiaryNavigationBarView& view, DiaryLevelAndRewardsViewController& rewards,
                                   DiaryTasksViewController& tasks, DiaryMissionsViewController& missions,
                                   engine::compose::SignalBus& signals, ecs::MissionContext& mission)
      : UiController(view),
        _rewards(rewards),
        _tasks(tasks),
        _missions(missions),
        _signals(signals),
        _mission(mission) {}

  void Initialize() override;

  // Selects the bookmark too, unless the page was chosen by clicking it.
  void OpenDiaryLevelsAndRewards(bool setToggles);
  void OpenDiaryTasks(bool setToggles);
  void OpenDiaryNotes(bool setToggles);

 protected:
  void OnShow() override;

 private:
  // Does nothing while the bar is active, so each page change can end with it.
  void OpenWindow();

  DiaryLevelAndRewardsViewController& _rewards;
  DiaryTasksViewController& _tasks;
  DiaryMissionsViewController& _missions;
  engine::compose::SignalBus& _signals;
  ecs::MissionContext& _mission;
  // Filled in Initialize, which should run once: a second run would add the handlers again.
  engine::streams::Subscriptions _clicks;
};

}  // namespace ui::diary
