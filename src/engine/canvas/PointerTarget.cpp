/*
 * Keeps listeners apart by gesture and fires those of one object; the search for an object above
 * that takes a gesture is left to the sender.
 */
#include "engine/canvas/PointerTarget.h"

namespace engine::canvas {

PointerTarget& PointerTarget::Of(scene::Object& object) {
  auto* target = object.Get<PointerTarget>();
  return target ? *target : object.Add<PointerTarget>();
}

Subscription PointerTarget::On(Gesture gesture, std::function<void(const PointerEvent&)> call) const {
  return Heard(gesture).On(std::move(call));
}

void PointerTarget::Send(scene::Object& object, Gesture gesture, const PointerEvent& event) {
  if (auto* target = object.Get<PointerTarget>())
    target->_heard[static_cast<std::size_t>(gesture)].Fire(event);
}

void PointerTarget::Tap(scene::Object& object) {
  // A listener to Down may destroy the object, and then there is no Up to send. No Click is sent
  // either way.
  const scene::Ref<scene::Object> kept(object);
  Send(object, Gesture::Down);
  if (kept) Send(object, Gesture::Up);
}

}  // namespace engine::canvas
