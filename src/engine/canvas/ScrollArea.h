#pragma once

#include "engine/base/Clock.h"
#include "engine/canvas/PointerTarget.h"
#include "engine/canvas/Stack.h"

namespace engine::canvas {

// Shows a part of something longer. Its first child is what it shows; a free child is its bar, which appears
// when there is more than fits.
class ScrollArea : public scene::Script, public ILayout {
 public:
  explicit ScrollArea(const Clock& clock) : _clock(clock) {}

  canvas::Line Line = canvas::Line::Down;

  float Position() const { return _position; }  // how much is hidden before the beginning, in units
  void ScrollTo(float position) { _position = position; }
  void Turn(float notches);  // of the mouse wheel

  float WidthOfContent(const Ruler& ruler) const override;
  float HeightOfContent(const Ruler& ruler, float width) const override;
  void Arrange(const Ruler& ruler) override;

  void OnCreated() override;
  void OnUpdate() override;

 private:
  Rectangle* Shown() const;
  void PlaceBar(float length, float visible);

  const Clock& _clock;
  float _position = 0;
  float _speed = 0;  // units a second, after the finger has left
  bool _isHeld = false;
  bool _hasMoved = false;  // in this frame
  Subscription _dragging;
  Subscription _letGo;
};
MARKS(ScrollArea, {.MayMiss = true})
DESCRIBE_FIELDS(ScrollArea, Line)

}  // namespace engine::canvas
