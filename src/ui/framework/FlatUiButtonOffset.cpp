/*
 * Tweens the target's scale up on a press and back on release. OnCreated finds the target and its
 * button, and OnStart records the resting scale from which both directions are computed.
 */
#include "ui/framework/FlatUiButtonOffset.h"

#include "engine/tween/Motions.h"

namespace ui {

using engine::canvas::Gesture;
using engine::canvas::PointerTarget;
using engine::tween::Ease;

void FlatUiButtonOffset::OnCreated() {
  _target = Target ? Target.Get() : &Owner();
  _button = _target->Get<engine::canvas::Button>();
  // Touches are taken from the script's own object, even when Target is another one.
  const PointerTarget& pointers = PointerTarget::Of(Owner());
  _down = pointers.On(Gesture::Down, [this](const auto&) { Press(); });
  _up = pointers.On(Gesture::Up, [this](const auto&) { Release(); });
}

void FlatUiButtonOffset::OnStart() {
  _startScale = _target->LocalScale();
}

void FlatUiButtonOffset::OnDestroyed() {
  if (_target) _tweens.Kill(*_target);
}

void FlatUiButtonOffset::Press() {
  if (_button && !_button->IsInteractable()) return;
  _isPressed = true;
  // Adds to the resting scale, not the current one, so quick presses don't add up: 1 always grows
  // to 1.05.
  ScaleTo(_startScale + ScaleOffset, {});
}

void FlatUiButtonOffset::Release() {
  // A press that was refused leaves the flag false, so its release starts no tween.
  if (std::exchange(_isPressed, false)) ScaleTo(_startScale, Ease::BackOut(0.5f));
}

void FlatUiButtonOffset::ScaleTo(engine::Vector3 scale, Ease ease) {
  if (_target) _tweens.Play(engine::tween::ScaleTo(*_target, scale, OffsetDuration).With(ease));
}

}  // namespace ui
