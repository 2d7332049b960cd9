/*
 * Moves the stick's base and knob with a touch and reports the deflection. Configure must come
 * first, since it sets the pointers to both parts. Without a subscriber, the three touch methods
 * do nothing.
 */
#include "ui/hud/StickHandler.h"

#include "engine/canvas/Motions.h"

namespace ui::hud {

using engine::Vector2;
using engine::canvas::Rectangle;

namespace {

constexpr float ReturnSeconds = 0.25f;

void Put(Rectangle& part, Vector2 point) {
  part.Owner().SetLocalPosition({point.X, point.Y, 0});
}

}  // namespace

void StickHandler::Configure(Rectangle& stick, Rectangle& touch, float touchRadius) {
  _stick = &stick;
  _touch = &touch;
  _touchRadius = touchRadius;
}

void StickHandler::OnPointerDown(Vector2 point) {
  if (!_onTouch) return;
  _touchPoint = point;
  _hasTouch = true;
  // Slides from the last release may still run and would pull the parts away from the thumb.
  _tweens.Kill(*_touch);
  _tweens.Kill(*_stick);
  Put(*_touch, point);
  Put(*_stick, {});
}

void StickHandler::OnDrag(Vector2 point) {
  if (!_onTouch || !_hasTouch) return;
  // With a radius of 120, a drag of 60 to the right gives (0.5, 0); one of 240 gives (2, 0), which
  // is cut to (1, 0).
  Vector2 deflection = (point - _touchPoint) / _touchRadius;
  if (deflection.Length() > 1) deflection = deflection.Normalized();
  Put(*_stick, deflection * _touchRadius);
  _onTouch(deflection);
}

void StickHandler::OnPointerUp() {
  if (!_onTouch) return;
  // Comes before the new slides, because it kills those that run on both parts.
  LetGo();
  _tweens.Play(engine::canvas::SlideTo(*_touch, _defaultPosition, ReturnSeconds));
  _tweens.Play(engine::canvas::SlideTo(*_stick, {}, ReturnSeconds));
}

void StickHandler::Reset() {
  LetGo();
  _touch->SetAnchoredPosition(_defaultPosition);
  Put(*_stick, {});
}

void StickHandler::LetGo() {
  _hasTouch = false;
  if (_onTouch) _onTouch({});
  _tweens.Kill(*_touch);
  _tweens.Kill(*_stick);
}

}  // namespace ui::hud
