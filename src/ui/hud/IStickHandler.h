#pragma once

#include <functional>

#include "engine/canvas/Rectangle.h"

namespace ui::hud {

// What the move stick makes of the thumb on it. All points are seen from the middle of the stick's area.
class IStickHandler {
 public:
  using Output = std::function<void(engine::Vector2 deflection)>;  // at most 1 long

  virtual ~IStickHandler() = default;
  // The knob travels so far around the base.
  virtual void Configure(engine::canvas::Rectangle& stick, engine::canvas::Rectangle& touch,
                         float touchRadius) = 0;
  virtual void Subscribe(Output onTouch) = 0;
  virtual void Unsubscribe() = 0;
  virtual void Reset() = 0;

  virtual void OnPointerDown(engine::Vector2 point) = 0;
  virtual void OnDrag(engine::Vector2 point) = 0;
  virtual void OnPointerUp() = 0;
};

}  // namespace ui::hud
