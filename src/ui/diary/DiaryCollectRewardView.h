/*
 * Holds the links of the reward popup; its controller fills the caption and the reward row anew
 * for each level.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/Rectangle.h"
#include "ui/diary/DiaryLevelRewardElement.h"

namespace ui::diary {

// The rewards of one level, to be taken.
class DiaryCollectRewardView : public UiView {
 public:
  explicit DiaryCollectRewardView(UiPanels& panels) : Reward(panels) {}

  // Body and CanvasGroup go together into the fade-in that plays whenever a level is shown.
  Link<engine::canvas::Rectangle> Body;
  Link<engine::canvas::Group> CanvasGroup;
  UiTemplateCollection<DiaryLevelRewardElement> Reward;  // always one row
  Link<engine::canvas::TextView> Caption;
  Link<engine::canvas::Button> ButtonCollect;
  Link<engine::canvas::Button> ButtonClose;
};
DESCRIBE_FIELDS(DiaryCollectRewardView, Body, CanvasGroup, Reward, Caption, ButtonCollect, ButtonClose)

}  // namespace ui::diary
