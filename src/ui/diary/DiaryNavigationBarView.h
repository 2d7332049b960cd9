/*
 * Holds the three page bookmarks and the close button; its controller listens to their clicks and
 * decides on showing the bar whether the missions bookmark is visible.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/Toggle.h"
#include "ui/framework/UiView.h"

namespace ui::diary {

// The bookmarks of the diary.
class DiaryNavigationBarView : public UiView {
 public:
  Link<engine::canvas::Toggle> ToggleDiaryLevelAndRewards;
  Link<engine::canvas::Toggle> ToggleDiaryTasks;
  Link<engine::canvas::Toggle> ToggleDiaryMissions;
  Link<engine::canvas::Button> ButtonClose;
};
DESCRIBE_FIELDS(DiaryNavigationBarView, ToggleDiaryLevelAndRewards, ToggleDiaryTasks, ToggleDiaryMissions,
                ButtonClose)

}  // namespace ui::diary
