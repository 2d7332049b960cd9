/*
 * Keeps a number between two limits and lets a pointer set it. Follow turns a press or drag into a
 * value, SetValue limits it, and the subscription to _value has Show move the children, so code
 * that sets the value moves the knob too.
 */
#include "engine/canvas/Slider.h"

#include <cmath>

#include "engine/base/Maths.h"
#include "engine/canvas/Canvas.h"

namespace engine::canvas {

void Slider::OnCreated() {
  Control::OnCreated();
  SetValue(Start);
  _shown = _value.On([this](float value) { Show(value); });
  const PointerTarget& target = PointerTarget::Of(Owner());
  _pressed = target.On(Gesture::Down, [this](const PointerEvent& event) { Follow(event); });
  _dragged = target.On(Gesture::Drag, [this](const PointerEvent& event) { Follow(event); });
}

void Slider::SetValue(float value) {
  value = Clamp(value, Least, Most);
  _value.Set(Whole ? std::round(value) : value);
}

void Slider::Follow(const PointerEvent& event) {
  const auto* canvas = Owner().GetAbove<Canvas>();
  const auto* rectangle = Owner().Get<Rectangle>();
  if (!canvas || !rectangle || !IsInteractable()) return;
  const Vector2 point = canvas->FromScreen(event.Position);
  const Rect area = rectangle->Area();
  // 0 at the left edge and 1 at the right. From 10 to 20, a point at 150 of 200 gives 0.75 and so
  // 17.5, or 18 with Whole. SetValue limits what lies beyond the edges.
  const float way = (Owner().ToLocal({point.X, point.Y, 0}).X - area.X) / area.Width;
  SetValue(Lerp(Least, Most, way));
}

void Slider::Show(float value) {
  // An empty range would divide by zero.
  const float way = Most > Least ? (value - Least) / (Most - Least) : 0;
  for (scene::Object* child : Owner().Children()) {
    if (child->Name() == "Fill")
      if (auto* image = child->Get<ImageView>()) image->Amount = way;
    if (child->Name() == "Knob")
      if (auto* rectangle = child->Get<Rectangle>())
        rectangle->AnchorMin.X = rectangle->AnchorMax.X = rectangle->Pivot.X = way;  // never beyond an end
  }
}

}  // namespace engine::canvas
