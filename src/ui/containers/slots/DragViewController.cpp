/*
 * Follows the signals of a drag: each move draws the stack at the finger and the end hides it. The
 * uid of the drawn stack is remembered, so only the position is updated while the same stack moves
 * on.
 */
#include "ui/containers/slots/DragViewController.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/base/NumberText.h"
#include "game/items/DragSignals.h"

namespace ui::containers {

void DragViewController::Initialize() {
  _dragging.Add(_signals.On<signals::SignalDragSlot>([this](const signals::SignalDragSlot& dragged) {
    DrawSlot(*dragged.Stack, _canvas.GetPositionFromScreenPosition(dragged.ScreenPosition));
  }));
  _dragging.Add(_signals.On<signals::SignalEndDragSlot>([this](const auto&) { HideSlot(); }));
}

void DragViewController::DrawSlot(const ecs::GameEntity& stack, engine::Vector3 position) {
  engine::scene::Object& slot = View.Slot->Owner();
  if (stack.uid().Value != _drawn) {
    slot.SetActive(true);
    View.Slot->Image->Sprite = _icons.Get(stack.objectType().Value);
    View.Slot->Count->SetText(engine::ToText(stack.count().Value));
    _drawn = stack.uid().Value;
  }
  slot.SetLocalPosition(position);
}

void DragViewController::HideSlot() {
  // A window closed during a drag can lead here twice, and the second call finds nothing to hide.
  if (_drawn == ecs::Uid::Empty) return;
  View.Slot->Owner().SetActive(false);
  // Lets the next drag of the same stack pass the test in DrawSlot and show the slot again.
  _drawn = ecs::Uid::Empty;
}

}  // namespace ui::containers
