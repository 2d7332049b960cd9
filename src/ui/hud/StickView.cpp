/*
 * Feeds finger gestures and key pushes into one replaceable stick handler. OnCreated sets the
 * default handler and must run before Subscribe, Push or Reset, which use the handler unchecked.
 * The view keeps the receiver itself, so that it can hand it to each new handler.
 */
#include "ui/hud/StickView.h"

#include "engine/canvas/Canvas.h"
#include "engine/canvas/PointerTarget.h"
#include "ui/hud/StickHandler.h"

namespace ui::hud {

using engine::Vector2;
using engine::canvas::Gesture;
using engine::canvas::PointerEvent;

void StickView::OnCreated() {
  // Read once here, so that each default handler made later returns the base to the same place.
  _defaultStickPosition = Touch->Start;
  SetDefaultStick();

  const auto& target = engine::canvas::PointerTarget::Of(Owner());
  _pointer.Add(target.On(Gesture::Down, [this](const PointerEvent& event) {
    Visible->Alpha = 1;
    _pushedFrom.reset();  // a key that is held begins anew, from where the stick is then
    _stickHandler->OnPointerDown(ToLocalPoint(event));
  }));
  _pointer.Add(target.On(Gesture::Drag,
                         [this](const PointerEvent& event) { _stickHandler->OnDrag(ToLocalPoint(event)); }));
  _pointer.Add(target.On(Gesture::Up, [this](const PointerEvent&) {
    Visible->Alpha = 0;
    _pushedFrom.reset();
    _stickHandler->OnPointerUp();
  }));
}

Vector2 StickView::ToLocalPoint(const PointerEvent& event) const {
  const Vector2 onCanvas = Owner().GetAbove<engine::canvas::Canvas>()->FromScreen(event.Position);
  const engine::Vector3 point = Owner().ToLocal({onCanvas.X, onCanvas.Y, 0});
  return {point.X, point.Y};
}

void StickView::SetDefaultStick() {
  SetStickHandler(std::make_shared<hud::StickHandler>(_tweens, _defaultStickPosition));
}

void StickView::SetStickHandler(std::shared_ptr<IStickHandler> handler) {
  // Others may still hold the former handler; without its receiver it can no longer move the
  // player.
  if (_stickHandler) _stickHandler->Unsubscribe();
  _pushedFrom.reset();
  _stickHandler = std::move(handler);
  _stickHandler->Configure(*Stick, *Touch, TouchRadius);
  if (!_onTouch) return;
  _stickHandler->Subscribe(_onTouch);
  _onTouch({});  // else the player would keep the former handler's direction
}

void StickView::Subscribe(IStickHandler::Output onTouch) {
  _onTouch = std::move(onTouch);
  _stickHandler->Subscribe(_onTouch);
}

void StickView::Push(Vector2 deflection) {
  const bool isPushed = deflection != Vector2{};
  if (isPushed && !_pushedFrom) {
    const engine::Vector3 base = Touch->Owner().LocalPosition();
    // The press is put where the base lies now, so the base stays in place under a key.
    _pushedFrom = Vector2{base.X, base.Y};
    _stickHandler->OnPointerDown(*_pushedFrom);
  }
  if (isPushed) {
    // With a radius of 120, a push of (0.5, 0) becomes a drag to 60 right of the press, which the
    // default handler turns back into (0.5, 0).
    _stickHandler->OnDrag(*_pushedFrom + deflection * TouchRadius);
  } else if (_pushedFrom) {
    // Reached only if a push began the touch, so the zeros that come while no key is held don't
    // end a finger's drag.
    _pushedFrom.reset();
    _stickHandler->OnPointerUp();
  }
}

}  // namespace ui::hud
