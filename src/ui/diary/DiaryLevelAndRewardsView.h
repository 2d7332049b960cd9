/*
 * Holds the links for the diary's progress and its list of rewards. The controller writes the
 * progress when the panel is shown, and the rewards also after each one collected.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/Slider.h"
#include "ui/diary/DiaryLevelRewardElement.h"

namespace ui::diary {

// How far the player has come on the left, what each level brings on the right.
class DiaryLevelAndRewardsView : public UiView {
 public:
  explicit DiaryLevelAndRewardsView(UiPanels& panels) : Rewards(panels) {}

  Link<engine::scene::Object> Root;
  // A press here sends SignalBackWindow.
  Link<engine::canvas::Button> AreaClose;

  Link<engine::canvas::Slider> SliderLevelProgress;
  Link<engine::canvas::TextView> CurrentLevel;
  Link<engine::canvas::TextView> NextLevel;
  Link<engine::canvas::TextView> Points;

  UiTemplateCollection<DiaryLevelRewardElement> Rewards;
  Link<engine::canvas::Button> ButtonCollectAvailable;
  // Shown while at least one reward waits to be collected.
  Link<engine::scene::Object> NotificationObject;
  Link<engine::canvas::TextView> TextRewardsAvailableCount;
};
DESCRIBE_FIELDS(DiaryLevelAndRewardsView, Root, AreaClose, SliderLevelProgress, CurrentLevel, NextLevel,
                Points, Rewards, ButtonCollectAvailable, NotificationObject, TextRewardsAvailableCount)

}  // namespace ui::diary
