#pragma once

#include "engine/tween/Tweens.h"
#include "ui/hud/IStickHandler.h"

namespace ui::hud {

// The full stick: its base jumps to where the thumb comes down, and the knob follows it.
class StickHandler : public IStickHandler {
 public:
  StickHandler(engine::tween::Tweens& tweens, engine::Vector2 defaultPosition)
      : _tweens(tweens), _defaultPosition(defaultPosition) {}

  void Configure(engine::canvas::Rectangle& stick, engine::canvas::Rectangle& touch,
                 float touchRadius) override;
  void Subscribe(Output onTouch) override { _onTouch = std::move(onTouch); }
  void Unsubscribe() override { _onTouch = nullptr; }
  void Reset() override;

  void OnPointerDown(engine::Vector2 point) override;
  void OnDrag(engine::Vector2 point) override;
  void OnPointerUp() override;

 private:
  void LetGo();

  engine::tween::Tweens& _tweens;
  const engine::Vector2 _defaultPosition;  // of the base, from its anchor
  engine::canvas::Rectangle* _stick = nullptr;
  engine::canvas::Rectangle* _touch = nullptr;
  float _touchRadius = 1;
  Output _onTouch;
  engine::Vector2 _touchPoint;
  bool _hasTouch = false;
};

}  // namespace ui::hud
