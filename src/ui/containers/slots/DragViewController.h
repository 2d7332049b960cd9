#pragma once

#include "ecs/model/Uid.h"
#include "game/items/IDragSlotHandler.h"
#include "ui/containers/slots/DragView.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/framework/UiController.h"

namespace ui::containers {

class DragViewController : public UiController<DragView>, public game::items::IDragSlotHandler {
 public:
  DragViewController(DragView& view, const ItemIcons& icons) : UiController(view), _icons(icons) {}

  void DrawSlot(ecs::GameEntity& entity, engine::Vector3 position) override;
  void HideSlot() override;

 protected:
  void OnHide() override { HideSlot(); }  // the window was closed during a drag

 private:
  const ItemIcons& _icons;
  ecs::Uid _drawn = ecs::Uid::Empty;
};

}  // namespace ui::containers
