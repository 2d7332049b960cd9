/*
 * Scrolls one child inside a smaller area. Drags, the wheel and the glide after a drag only change
 * _position, without regard to the ends; Arrange brings it back into range, places the child and
 * fits the bar.
 */
#include "engine/canvas/ScrollArea.h"

#include <cmath>
#include <utility>

#include "engine/base/Maths.h"
#include "engine/canvas/Canvas.h"

namespace engine::canvas {
namespace {

constexpr float Notch = 120;   // units
constexpr float Friction = 5;  // of what glides on: a fifth of a second costs two thirds of its speed
constexpr float Standstill = 20;

}  // namespace

void ScrollArea::OnCreated() {
  const PointerTarget& target = PointerTarget::Of(Owner());
  _dragging = target.On(Gesture::Drag, [this](const PointerEvent& event) {
    const auto* canvas = Owner().GetAbove<Canvas>();
    const float moved =
        (Line == Line::Down ? event.Delta.Y : -event.Delta.X) / (canvas ? canvas->Scale() : 1);
    // _hasMoved stays set until the next OnUpdate, which tells a moving finger from a resting one
    // by it.
    _isHeld = _hasMoved = true;
    _position += moved;
    // The lower limit keeps a frame of no length from dividing by zero.
    _speed = moved / std::max(_clock.RealDeltaTime(), 0.001f);
  });
  _letGo = target.On(Gesture::EndDrag, [this](const PointerEvent&) { _isHeld = false; });
}

void ScrollArea::OnUpdate() {
  const bool hasMoved = std::exchange(_hasMoved, false);
  if (_isHeld && !hasMoved) _speed = 0;  // held still before it is let go, a list stays where it is
  if (_isHeld || _speed == 0) return;
  _position += _speed * _clock.RealDeltaTime();
  // The exponential makes the glide slow down alike at any frame rate: two frames of 10 ms leave
  // the same speed as one of 20 ms.
  _speed *= std::exp(-Friction * _clock.RealDeltaTime());
  if (std::abs(_speed) < Standstill) _speed = 0;
}

// Stops a glide, so that it doesn't carry on against the wheel. One notch takes a position of 300
// to 180.
void ScrollArea::Turn(float notches) {
  _speed = 0;
  _position -= notches * Notch;
}

Rectangle* ScrollArea::Shown() const {
  for (const scene::Object* child : Owner().Children())
    if (auto* rectangle = child->Get<Rectangle>(); rectangle && !rectangle->IsFree) return rectangle;
  return nullptr;
}

float ScrollArea::WidthOfContent(const Ruler& ruler) const {
  const Rectangle* shown = Shown();
  return shown ? shown->WishedWidth(ruler) : 0;
}

float ScrollArea::HeightOfContent(const Ruler& ruler, float width) const {
  const Rectangle* shown = Shown();
  return shown ? shown->WishedHeight(ruler, width) : 0;
}

void ScrollArea::Arrange(const Ruler& ruler) {
  const Rect area = Owner().Get<Rectangle>()->Area();
  Rectangle* shown = Shown();
  if (!shown) return;
  const bool down = Line == Line::Down;
  const float visible = down ? area.Height : area.Width;
  // Never shorter than the area, so the range for Clamp can't turn negative. Content of 1000 in an
  // area of 400 scrolls from 0 to 600.
  const float length =
      std::max(visible, down ? shown->WishedHeight(ruler, area.Width) : shown->WishedWidth(ruler));
  _position = Clamp(_position, 0.0f, length - visible);
  // The y is that of the bottom edge. At position 0 the tops meet; at 600 of the 1000 above, the
  // bottoms do.
  shown->PlaceAt(down ? Rect{area.X, area.Top() + _position - length, area.Width, length}
                      : Rect{area.X - _position, area.Y, length, area.Height});
  PlaceBar(length, visible);
}

void ScrollArea::PlaceBar(float length, float visible) {
  for (scene::Object* child : Owner().Children()) {
    auto* bar = child->Get<Rectangle>();
    if (!bar || !bar->IsFree) continue;
    // The visible part as fractions of the whole. For 400 of 1000 at position 600 they are 0.6 and
    // 1, and since y goes up, the bar's anchors become 0 and 0.4.
    const float from = _position / length, to = (_position + visible) / length;
    if (Line == Line::Down) {
      bar->AnchorMin.Y = 1 - to;
      bar->AnchorMax.Y = 1 - from;
    } else {
      bar->AnchorMin.X = from;
      bar->AnchorMax.X = to;
    }
    child->SetActive(length > visible + 1);
  }
}

}  // namespace engine::canvas
