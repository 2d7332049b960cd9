#pragma once

#include "engine/canvas/Button.h"
#include "ui/diary/QuestElement.h"
#include "ui/framework/UiTemplateCollection.h"

namespace ui::diary {

class MissionRecordElement : public UiView {
 public:
  Link<engine::canvas::TextView> Description;
};
DESCRIBE_FIELDS(MissionRecordElement, Description)

// The mission that the player is on: what he has read and written on the left, its quests on the right.
class DiaryMissionsView : public UiView {
 public:
  explicit DiaryMissionsView(UiPanels& panels) : MissionRecords(panels), Quests(panels) {}

  Link<engine::scene::Object> Root;
  Link<engine::canvas::TextView> Title;
  UiTemplateCollection<MissionRecordElement> MissionRecords;
  Link<engine::canvas::Button> AreaClose;
  UiTemplateCollection<InGameQuestElement> Quests;
};
DESCRIBE_FIELDS(DiaryMissionsView, Root, Title, MissionRecords, AreaClose, Quests)

}  // namespace ui::diary
