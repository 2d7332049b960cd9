#include "ui/markers/MarkersGiveWay.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Maths.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/Rectangle.h"

namespace ui::markers {

float MarkersGiveWay::AlphaAt(engine::Vector2 marker) const {
  if (!Owner().IsActive()) return 1;
  const engine::Rect area = Owner().Get<engine::canvas::Rectangle>()->Area();
  const engine::Vector3 pivot = Owner().Position();
  const engine::Vector2 middle = engine::Vector2{pivot.X, pivot.Y} + area.Center();
  const float aside = std::max(std::abs(marker.X - middle.X) - area.Width / 2, 0.0f);
  const float above = std::max(std::abs(marker.Y - middle.Y) - area.Height / 2, 0.0f);
  const float alpha = engine::Clamp((std::hypot(aside, above) - 10) / 40, 0.15f, 1.0f);
  return alpha < 1 ? 1 - Shown() * (1 - alpha) : 1;
}

// 0 while one of the groups that it belongs to is transparent.
float MarkersGiveWay::Shown() const {
  float shown = 1;
  for (const engine::scene::Object* object = &Owner(); object; object = object->Parent())
    if (const auto* group = object->Get<engine::canvas::Group>()) shown *= engine::Clamp01(group->Alpha);
  return shown;
}

}  // namespace ui::markers
