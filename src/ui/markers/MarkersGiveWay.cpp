/*
 * Keeps markers off what the player has to read. AlphaAt fades a marker near the element, EdgeFor
 * lowers the upper edge of the screen around it, and both follow Shown, so a half-transparent
 * element has half the effect. HeightsAt joins those edges with the HUD corners into one range for
 * the marker's middle.
 */
#include "ui/markers/MarkersGiveWay.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Maths.h"
#include "engine/canvas/Canvas.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/Rectangle.h"
#include "ui/markers/HudCorners.h"

namespace ui::markers {

// Fades by the distance from the marker's middle to the nearest point of the area, 0 inside it. Up
// to 16 units give 0.15, 30 give (30 - 10) / 40 = 0.5, and from 50 on it is 1. With Shown at 0.5,
// that 0.5 becomes 1 - 0.5 * 0.5 = 0.75.
float MarkersGiveWay::AlphaAt(engine::Vector2 marker) const {
  if (!Owner().IsActive()) return 1;
  const engine::Rect area = Area();
  const float aside = std::max(std::abs(marker.X - area.Center().X) - area.Width / 2, 0.0f);
  const float above = std::max(std::abs(marker.Y - area.Center().Y) - area.Height / 2, 0.0f);
  const float alpha = engine::Clamp((std::hypot(aside, above) - 10) / 40, 0.15f, 1.0f);
  return alpha < 1 ? 1 - Shown() * (1 - alpha) : 1;
}

// The gap between the two sides is negative while they overlap: an element 200 wide at 0 and a
// marker 40 wide at 150 leave 150 - 120 = 30.
float MarkersGiveWay::EdgeFor(float x, float width, float edge) const {
  const engine::Rect area = Area();
  const float beside = std::abs(x - area.Center().X) - (area.Width + width) / 2;
  return GoBelow ? engine::Lerp(edge, area.Y, Shown() * Slope(beside)) : edge;
}

// The rectangle's area is relative to its pivot, so the position is added: a pivot at 100 with X =
// -20 starts at 80.
engine::Rect MarkersGiveWay::Area() const {
  const engine::Rect area = Owner().Get<engine::canvas::Rectangle>()->Area();
  const engine::Vector3 pivot = Owner().Position();
  return {pivot.X + area.X, pivot.Y + area.Y, area.Width, area.Height};
}

// 0 while one of the groups that it belongs to is transparent.
float MarkersGiveWay::Shown() const {
  // Alphas multiply up through the parents: 0.5 inside 0.5 gives 0.25.
  float shown = 1;
  for (const engine::scene::Object* object = &Owner(); object; object = object->Parent())
    if (const auto* group = object->Get<engine::canvas::Group>()) shown *= engine::Clamp01(group->Alpha);
  return shown;
}

// The marker must lie under a Canvas, since the result of GetAbove is used unchecked.
Heights HeightsAt(const engine::canvas::Rectangle& marker, float x) {
  const engine::scene::Object& canvas = marker.Owner().GetAbove<engine::canvas::Canvas>()->Owner();
  const engine::Rect size = marker.Area();
  const engine::Rect screen = canvas.Get<engine::canvas::Rectangle>()->Area();
  float bottom = screen.Y;
  float top = screen.Top();
  for (const HudCorner& corner : HudCorners) {
    const float height = corner.HeightAt(x, size.Width / 2, screen);
    if (corner.Side.Y < 0)
      bottom = std::max(bottom, screen.Y + height);
    else
      top = std::min(top, screen.Top() - height);
  }
  // Each element starts from the screen's own top, so their order does not matter and the lowest
  // edge wins.
  for (const auto* text : canvas.GetBelow<MarkersGiveWay>(engine::scene::Search::Active))
    top = std::min(top, text->EdgeFor(x, size.Width, screen.Top()));
  // Turns limits for the marker's edges into limits for its pivot. With size.Y = -30 and a bottom
  // of -500, the lowest pivot is -470.
  return {bottom - size.Y, top - size.Top()};
}

}  // namespace ui::markers
