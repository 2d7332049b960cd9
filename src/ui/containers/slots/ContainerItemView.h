#pragma once

#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/framework/UiView.h"

namespace ui::containers {

// A cell that shows a type of thing and no stack, such as a recipe.
class ContainerItemView : public UiView {
 public:
  ContainerItemView(const ItemIcons& icons, engine::compose::SignalBus& signals,
                    engine::streams::Scheduler& scheduler)
      : _icons(icons), _signals(signals), _scheduler(scheduler) {}

  Link<engine::scene::Object> BackgroundImage;
  Link<engine::scene::Object> ImageSelect;
  Link<engine::canvas::ImageView> ImageIcon;
  Link<engine::canvas::TextView> TextCount;

  ecs::ObjectType ObjectType{};  // None for an empty cell

  void Clear();
  void Fill(ecs::ObjectType type, std::function<void()> onSelect);
  void ShowAmount(ecs::ObjectType type, std::string amount);  // a click tells what it is

 private:
  const ItemIcons& _icons;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _press;
  engine::Subscription _longPress;
};
DESCRIBE_FIELDS(ContainerItemView, BackgroundImage, ImageSelect, ImageIcon, TextCount)

}  // namespace ui::containers
