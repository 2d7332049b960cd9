#pragma once

#include <functional>

#include "engine/canvas/Rectangle.h"

namespace ui::hud {

// Turns touches of the move stick into a direction. Points are relative to the middle of the stick's area.
class IStickHandler {
 public:
  using Output = std::function<void(engine::Vector2 deflection)>;  // at most 1 long

  virtual ~IStickHandler() = default;
  // How far the knob can move from the middle of the base.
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
