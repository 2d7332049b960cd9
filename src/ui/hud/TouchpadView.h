#pragma once

#include <optional>

#include "engine/base/Subscription.h"
#include "ui/framework/UiView.h"

namespace ui::hud {

// The area where a finger turns the view, on the right of the screen.
class TouchpadView : public UiView {
 public:
  bool HasInput = false;
  engine::Vector2 Velocity;  // what the finger has moved in this frame: pixels, down is positive

  void SetActivated(bool activated);
  // A movement in pixels, up is positive. Of several in a frame the last one counts.
  void Drag(engine::Vector2 delta);

  void OnCreated() override;
  void OnUpdate() override;
  void OnDisabled() override;

 private:
  bool _activated = true;
  std::optional<engine::Vector2> _dragged;
  engine::Subscription _drags;
};
DESCRIBE_FIELDS(TouchpadView)

}  // namespace ui::hud
