/*
 * Turns the frame's pointer changes, keys and wheel into gestures on elements. Each press is kept
 * by pointer number from its Down until its Up or loss, with the objects chosen at the start, so
 * later gestures go to these wherever the pointer has moved. Shortcuts run through the same
 * presses under numbers of their own, from FirstKey up. Update takes the changes first, and only
 * then tells the movement that they have gathered.
 */
#include "engine/canvas/Pointers.h"

#include <algorithm>

#include "engine/base/Guard.h"
#include "engine/canvas/ScrollArea.h"
#include "engine/canvas/Shortcut.h"

namespace engine::canvas {
namespace {

constexpr float DragDistance = 10;  // units of a canvas; thumbs tremble
constexpr int FirstKey = 1000;      // pointer numbers of shortcuts

// The object itself or the nearest one above it that listens to at least one of the gestures; null
// if there is none.
scene::Object* NearestTarget(scene::Object* from, std::initializer_list<Gesture> gestures) {
  for (scene::Object* object = from; object; object = object->Parent())
    if (const auto* target = object->Get<PointerTarget>())
      for (const Gesture gesture : gestures)
        if (target->Takes(gesture)) return object;
  return nullptr;
}

}  // namespace

void Pointers::Update() {
  for (const input::PointerChange& change : _input.PointerChanges()) Take(change);
  TakeShortcuts();
  // However often a pointer moves in a frame, it drags once, by all of it.
  for (auto& [pointer, press] : _presses) Move(press);
  TurnWheel();
}

void Pointers::Take(const input::PointerChange& change) {
  if (change.Step == input::PointerStep::Down) return Begin(change);
  const auto at = _presses.find(change.Pointer);
  // A pointer without a press, such as a mouse that only hovers, has nothing to tell.
  if (at == _presses.end()) return;
  Press& press = at->second;
  // A lost pointer keeps its last known position.
  if (change.Step != input::PointerStep::Lost) {
    press.Untold = press.Untold + (change.Position - press.At);
    press.At = change.Position;
  }
  if (change.Step == input::PointerStep::Move) return;
  // Movement not yet told must reach the dragged object before the press ends.
  Move(press);
  End(press, change.Step == input::PointerStep::Lost);
  _presses.erase(change.Pointer);
}

void Pointers::Begin(const input::PointerChange& change) {
  const Hit under = _canvases.Find(change.Position);
  Press& press = _presses[change.Pointer] = {change.Pointer, change.Position, change.Position};
  // Three searches, as the takers may differ: a button in a list takes the press and the click,
  // while the list takes the drag.
  press.Pressed = NearestTarget(under.Object, {Gesture::Down, Gesture::Up});
  press.Clicked = NearestTarget(under.Object, {Gesture::Click});
  press.Dragged = NearestTarget(under.Object, {Gesture::Drag, Gesture::BeginDrag, Gesture::EndDrag});
  Send(press, press.Pressed, Gesture::Down, under);
}

void Pointers::Move(Press& press) {
  if (press.Untold == Vector2{} || !press.Dragged) return;
  // The distance grows with the screen: 10 pixels at a height of 1080, 20 at 2160.
  const float far = DragDistance * static_cast<float>(_canvases.ScreenHeight()) / Canvas::UsualHeight;
  // Untold is kept here, so the first Drag carries the whole way since the press.
  if (!press.IsDragging && Distance(press.From, press.At) < far) return;
  const Hit under = _canvases.Find(press.At);
  if (!press.IsDragging) {
    press.IsDragging = true;
    // A press that has become a drag no longer clicks.
    press.Clicked = nullptr;
    Send(press, press.Dragged, Gesture::BeginDrag, under);
    // Dragging a list releases the button in it that was pressed.
    if (press.Pressed != press.Dragged)
      Send(press, std::exchange(press.Pressed, nullptr), Gesture::Up, under);
  }
  Send(press, press.Dragged, Gesture::Drag, under);
  press.Untold = {};
}

void Pointers::End(Press& press, bool isLost) {
  // Up, Click, Drop and EndDrag then carry no movement that a Drag has told already.
  press.Untold = {};
  const Hit under = _canvases.Find(press.At);
  Send(press, press.Pressed, Gesture::Up, under);
  // It clicks only if the pointer lifts over something whose nearest taker of clicks is the one
  // chosen at the start.
  if (!isLost && press.Clicked && press.Clicked == Target(NearestTarget(under.Object, {Gesture::Click})))
    Send(press, press.Clicked, Gesture::Click, under);
  if (!press.IsDragging || !press.Dragged) return;
  // Drop goes to what lies under the pointer, before the dragged object hears that the drag is
  // over. A lost pointer drops nothing, but its drag still ends.
  if (!isLost) Send(press, NearestTarget(under.Object, {Gesture::Drop}), Gesture::Drop, under);
  Send(press, press.Dragged, Gesture::EndDrag, under);
}

void Pointers::Send(const Press& press, const Target& to, Gesture gesture, const Hit& under) {
  if (!to) return;
  const PointerEvent event{press.Pointer,
                           press.From,
                           press.At,
                           press.Untold,
                           under.Position,
                           under.Object,
                           press.IsDragging ? press.Dragged.Get() : nullptr};
  RunGuarded(to->Name(), [&] { PointerTarget::Send(*to, gesture, event); });
}

void Pointers::TakeShortcuts() {
  // Of several with the same key, the one that has appeared last gets it.
  std::vector<input::Key> taken;
  // A copy, since what a press sets off may add or remove shortcuts during the loop.
  const std::vector<Shortcut*> shortcuts(_shortcuts.rbegin(), _shortcuts.rend());
  for (const Shortcut* shortcut : shortcuts) {
    const input::Key key = shortcut->Key;
    const bool isMouse = key >= input::Key::MouseLeft;
    // Mouse buttons work as shortcuts only while the cursor is locked; otherwise they press what
    // they point at.
    if ((isMouse && !_input.IsCursorLocked()) || std::ranges::count(taken, key)) continue;
    // A key that went down twice in a frame presses twice.
    for (int i = _input.Presses(key); i > 0; --i) {
      const auto pixel = shortcut->IsAlive() ? shortcut->Middle() : std::nullopt;
      if (!pixel) break;
      const Hit under = _canvases.Find(*pixel);
      // If something else covers its middle, the shortcut is passed over, and the key stays free
      // for an earlier one.
      if (!under.Object || !under.Object->IsBelow(shortcut->Owner())) break;
      // Ends the press before, if there is one, so that each Down gets its Up.
      ReleaseKey(FirstKey + static_cast<int>(key));
      PressKey(FirstKey + static_cast<int>(key), *pixel);
      taken.push_back(key);
    }
  }
  // Gathered first, because ReleaseKey erases from the map that this loop walks through.
  std::vector<int> released;
  for (const auto& [pointer, press] : _presses)
    if (pointer >= FirstKey && !_input.IsHeld(static_cast<input::Key>(pointer - FirstKey)))
      released.push_back(pointer);
  for (const int pointer : released) ReleaseKey(pointer);
}

// A finger may still slide off the button, so it clicks when it lifts. A key clicks at once.
void Pointers::PressKey(int pointer, Vector2 at) {
  Take({pointer, input::PointerStep::Down, at});
  Press& press = _presses.at(pointer);
  // Taking Clicked out keeps the later Up from clicking again.
  Send(press, std::exchange(press.Clicked, nullptr), Gesture::Click, _canvases.Find(at));
}

void Pointers::ReleaseKey(int pointer) {
  // It lifts where it was pressed, even if the button has moved since.
  if (const auto press = _presses.find(pointer); press != _presses.end())
    Take({pointer, input::PointerStep::Up, press->second.At});
}

void Pointers::TurnWheel() {
  // While the cursor is locked, the mouse position points at nothing to scroll.
  if (_input.Wheel() == 0 || _input.IsCursorLocked()) return;
  const Hit under = _canvases.Find(_input.MousePosition());
  if (auto* area = under.Object ? under.Object->GetAbove<ScrollArea>() : nullptr) area->Turn(_input.Wheel());
}

}  // namespace engine::canvas
