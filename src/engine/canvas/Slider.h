#pragma once

#include "engine/canvas/Control.h"
#include "engine/streams/Property.h"

namespace engine::canvas {

// A number between two others, set by dragging a knob. Of its children, the image "Fill" shows how far it is,
// and "Knob" stands there.
class Slider : public Control {
 public:
  float Least = 0;
  float Most = 1;
  bool Whole = false;  // numbers only
  float Start = 0;

  const streams::Property<float>& Value() const { return _value; }
  void SetValue(float value);  // the nearest that it can have

  void Click() override {}
  void OnCreated() override;

 private:
  void Follow(const PointerEvent& event);
  void Show(float value);

  streams::Property<float> _value;
  Subscription _shown;
  Subscription _pressed;
  Subscription _dragged;
};
MARKS(Slider, {.MayMiss = true})
DESCRIBE_FIELDS(Slider, Interactable, PressedColor, RefusingColor, Least, Most, Whole, Start)

}  // namespace engine::canvas
