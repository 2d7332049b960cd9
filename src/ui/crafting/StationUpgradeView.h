#pragma once

#include "engine/canvas/Slider.h"
#include "ui/containers/slots/ContainerItemView.h"
#include "ui/framework/UiController.h"

namespace ui::crafting {

// For stations that get better with use. None does yet, and no window shows it.
class StationUpgradeView : public UiView {
 public:
  Link<engine::canvas::TextView> TextName;
  Link<engine::canvas::TextView> TextLevel;
  Link<engine::canvas::TextView> TextLevelPrevious;
  Link<engine::canvas::TextView> TextLevelNext;
  Link<engine::canvas::Slider> SliderProgress;
};
DESCRIBE_FIELDS(StationUpgradeView, TextName, TextLevel, TextLevelPrevious, TextLevelNext, SliderProgress)

class StationUpgradeViewController : public UiController<StationUpgradeView> {
 public:
  using UiController::UiController;
};

// An ingredient that the player lacks, and what it costs. For lists that sell ingredients one by one.
class LackingItemsRow : public UiView {
 public:
  Link<containers::ContainerItemView> ContainerItemView;
  Link<engine::canvas::TextView> AddItemsCount;
  Link<engine::canvas::TextView> TextItemCoinsCount;
};
DESCRIBE_FIELDS(LackingItemsRow, ContainerItemView, AddItemsCount, TextItemCoinsCount)

}  // namespace ui::crafting
