/*
 * Holds the state of the one picture that follows the finger. Initialize subscribes to the drag
 * signals, which lead to DrawSlot and HideSlot, and hiding the controller takes the second path
 * too.
 */
#pragma once

#include "ecs/model/Uid.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/containers/slots/DragView.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/framework/ICanvasHolder.h"
#include "ui/framework/UiController.h"

namespace ecs {
class GameEntity;
}

namespace ui::containers {

// Shows the stack that the player drags.
class DragViewController : public UiController<DragView>, public engine::compose::IInitializable {
 public:
  DragViewController(DragView& view, const ItemIcons& icons, const ICanvasHolder& canvas,
                     engine::compose::SignalBus& signals)
      : UiController(view), _icons(icons), _canvas(canvas), _signals(signals) {}

  void Initialize() override;

 protected:
  void OnHide() override { HideSlot(); }  // the window was closed during a drag

 private:
  void DrawSlot(const ecs::GameEntity& stack, engine::Vector3 position);  // on the canvas
  void HideSlot();

  const ItemIcons& _icons;
  const ICanvasHolder& _canvas;
  engine::compose::SignalBus& _signals;
  // The stack in the picture. It is set and emptied together with the active state of the slot.
  ecs::Uid _drawn = ecs::Uid::Empty;
  // Declared last and so destroyed first, before the members that its callbacks use.
  engine::streams::Subscriptions _dragging;
};

}  // namespace ui::containers
