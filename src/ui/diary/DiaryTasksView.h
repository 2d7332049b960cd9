/*
 * Holds the parts of the page for one diary day: its text, its quest rows, the paging buttons and
 * the wait for the next record. DiaryTasksViewController fills them, and switches
 * RefreshNextRecord and NoFurtherRecords so that one is on while the other is off.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "ui/diary/QuestElement.h"
#include "ui/framework/UiTemplateCollection.h"

namespace ui::diary {

// A day of the diary: its text on the left, its tasks on the right.
class DiaryTasksView : public UiView {
 public:
  explicit DiaryTasksView(UiPanels& panels) : Quests(panels) {}

  Link<engine::scene::Object> Root;
  Link<engine::canvas::TextView> Title;
  Link<engine::canvas::TextView> Description;
  Link<engine::canvas::TextView> RecordDay;
  Link<engine::canvas::TextView> PageNumber;
  Link<engine::canvas::Button> AreaClose;
  UiTemplateCollection<QuestElement> Quests;
  Link<engine::canvas::Button> ButtonPreviousRecord;
  Link<engine::canvas::Button> ButtonNextRecord;
  Link<engine::canvas::Button> ButtonAddTasks;
  Link<engine::scene::Object> RefreshNextRecord;
  Link<engine::canvas::TextView> TextRefreshNextRecordTime;
  Link<engine::scene::Object> NoFurtherRecords;

  // UpdateRecord sets it, and paging counts one day back or forward from it.
  int Day = 0;  // the day that is shown
};
DESCRIBE_FIELDS(DiaryTasksView, Root, Title, Description, RecordDay, PageNumber, AreaClose, Quests,
                ButtonPreviousRecord, ButtonNextRecord, ButtonAddTasks, RefreshNextRecord,
                TextRefreshNextRecordTime, NoFurtherRecords)

}  // namespace ui::diary
