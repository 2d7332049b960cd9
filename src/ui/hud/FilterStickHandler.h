/*
 * Decorates a stick handler: touches reach the inner handler unchanged, while the direction it
 * reports is altered on its way out. Subscribe puts a lambda between the inner handler and the
 * receiver, and the lambda calls the subclass's Filter.
 */
#pragma once

#include <algorithm>
#include <memory>

#include "ui/hud/IStickHandler.h"

namespace ui::hud {

// Wraps another handler and changes its output. The knob moves as before.
class FilterStickHandler : public IStickHandler {
 public:
  explicit FilterStickHandler(std::shared_ptr<IStickHandler> inner) : _inner(std::move(inner)) {}

  void Configure(engine::canvas::Rectangle& stick, engine::canvas::Rectangle& touch,
                 float touchRadius) override {
    _inner->Configure(stick, touch, touchRadius);
  }
  void Subscribe(Output onTouch) override {
    // The lambda keeps a pointer to this filter, and the inner handler is shared and may live
    // longer. Unsubscribe must therefore come before the filter is destroyed.
    _inner->Subscribe(
        [this, onTouch = std::move(onTouch)](engine::Vector2 deflection) { onTouch(Filter(deflection)); });
  }
  void Unsubscribe() override { _inner->Unsubscribe(); }
  void Reset() override { _inner->Reset(); }
  void OnPointerDown(engine::Vector2 point) override { _inner->OnPointerDown(point); }
  void OnDrag(engine::Vector2 point) override { _inner->OnDrag(point); }
  void OnPointerUp() override { _inner->OnPointerUp(); }

 private:
  virtual engine::Vector2 Filter(engine::Vector2 deflection) const = 0;

  std::shared_ptr<IStickHandler> _inner;
};

// The player can't move.
class EmptyStickHandler : public FilterStickHandler {
 public:
  using FilterStickHandler::FilterStickHandler;

 private:
  engine::Vector2 Filter(engine::Vector2) const override { return {}; }
};

// The player can only move forward.
class ForwardStickHandler : public FilterStickHandler {
 public:
  using FilterStickHandler::FilterStickHandler;

 private:
  engine::Vector2 Filter(engine::Vector2 deflection) const override {
    // The rest is not scaled up when the sideways part is dropped: (0.6, 0.8) gives (0, 0.8), and
    // (0.6, -0.8) gives (0, 0).
    return {0, std::clamp(deflection.Y, 0.0f, 1.0f)};
  }
};

}  // namespace ui::hud
