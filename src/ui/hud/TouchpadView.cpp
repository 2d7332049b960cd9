#include "ui/hud/TouchpadView.h"

#include "engine/canvas/PointerTarget.h"

namespace ui::hud {

void TouchpadView::OnCreated() {
  _drags = engine::canvas::PointerTarget::Of(Owner()).On(
      engine::canvas::Gesture::Drag,
      [this](const engine::canvas::PointerEvent& event) { Drag(event.Delta); });
}

void TouchpadView::Drag(engine::Vector2 delta) {
  if (_activated) _dragged = delta;
}

void TouchpadView::OnUpdate() {
  if (!_activated) return;
  HasInput = _dragged.has_value();
  Velocity = HasInput ? engine::Vector2{_dragged->X, -_dragged->Y} : engine::Vector2{};
  _dragged.reset();
}

// Without an update to forget it, the last movement would turn the view for as long as a window hides the
// pad.
void TouchpadView::OnDisabled() {
  HasInput = false;
  _dragged.reset();
}

void TouchpadView::SetActivated(bool activated) {
  _activated = activated;
  HasInput = activated;
  if (activated) return;
  Velocity = {};
  _dragged.reset();
}

}  // namespace ui::hud
