/*
 * Follows the gestures on its own object to know whether it is pressed, passes clicks on while it
 * is interactable, and late in each frame sets the colour that the image beside it shows.
 */
#include "engine/canvas/Control.h"

#include "engine/canvas/Group.h"
#include "engine/canvas/RayCaster.h"

namespace engine::canvas {

bool Control::IsInteractable() const {
  if (!Interactable) return false;
  for (const scene::Object* object = &Owner(); object; object = object->Parent())
    if (const auto* group = object->Get<Group>(); group && !group->Clickable) return false;
  return true;
}

void Control::OnCreated() {
  const PointerTarget& target = PointerTarget::Of(Owner());
  _down = target.On(Gesture::Down, [this](const PointerEvent&) { _isPressed = true; });
  _up = target.On(Gesture::Up, [this](const PointerEvent&) { _isPressed = false; });
  _click = target.On(Gesture::Click, [this](const PointerEvent&) {
    if (!IsInteractable()) return;
    // Click may destroy this control, so the signal fires only if it still exists.
    const scene::Ref<Control> kept(*this);
    Click();
    if (kept) _pointerClicked.Fire();
  });
}

void Control::OnLateUpdate() {
  auto* image = Owner().Get<ImageView>();
  if (!image) return;
  const auto* touches = Owner().GetAbove<RayCaster>();
  const bool canBePressed = IsInteractable() && (!touches || touches->Allows(Owner()));
  // Refusing wins over pressed. An empty colour leaves the image its own, so a control without
  // these colours looks the same in all states.
  image->Instead = !canBePressed ? RefusingColor : _isPressed ? PressedColor : std::nullopt;
}

}  // namespace engine::canvas
