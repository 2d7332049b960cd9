#pragma once

#include <array>

#include "engine/base/EnumNames.h"
#include "engine/scene/Object.h"
#include "engine/streams/Subject.h"

namespace engine::canvas {

ENUM(Gesture, Down, Up, Click, BeginDrag, Drag, EndDrag, Drop)

// What a finger or the mouse does. Positions are pixels from the bottom left.
struct PointerEvent {
  int Pointer = 0;
  Vector2 PressPosition;
  Vector2 Position;
  Vector2 Delta;        // since the last event of this press; up is positive
  Vector2 HitPosition;  // where it meets what lies under it now
  scene::Object* Under = nullptr;
  scene::Object* Dragged = nullptr;
};

// Lets an object take what fingers and the mouse do on it, and on everything below it that does not take it
// itself.
//
//   _touch = PointerTarget::Of(*Background).On(Gesture::Down, [this](const PointerEvent&) { Select(); });
class PointerTarget : public scene::Script {
 public:
  static PointerTarget& Of(scene::Object& object);  // which becomes one if it is none

  Subscription On(Gesture gesture, std::function<void(const PointerEvent&)> call) const;
  bool Takes(Gesture gesture) const { return Heard(gesture).HasListeners(); }

  // By program: to this very object, never to those above it.
  static void Send(scene::Object& object, Gesture gesture, const PointerEvent& event = {});
  static void Tap(scene::Object& object);  // a finger comes down and leaves

 private:
  using Listeners = streams::Subject<PointerEvent>;
  const Listeners& Heard(Gesture gesture) const { return _heard[static_cast<std::size_t>(gesture)]; }

  std::array<Listeners, 7> _heard;
};

}  // namespace engine::canvas
