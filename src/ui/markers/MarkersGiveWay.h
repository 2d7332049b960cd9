#pragma once

#include "engine/base/Bounds.h"
#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"

namespace engine::canvas {
class Rectangle;
}

namespace ui::markers {

// Put on what the player has to read or press between the edges of the screen: while it is shown, markers
// that lie on it fade, and let fingers and keys through.
class MarkersGiveWay : public engine::scene::Script {
 public:
  bool GoBelow = false;  // they stand below it instead: for what hangs at the top, where the goal is ahead

  // Of a marker with its middle there. It is less than 1 only on this element or close to it.
  float AlphaAt(engine::Vector2 marker) const;
  // The upper edge of the screen, for a marker there. Under this element it is the element's lower edge, and
  // beside it something between the two.
  float EdgeFor(float x, float width, float edge) const;

 private:
  engine::Rect Area() const;  // on the canvas
  float Shown() const;
};
MARKS(MarkersGiveWay, {.MayMiss = true})
DESCRIBE_FIELDS(MarkersGiveWay, GoBelow)

// From where to where a marker's middle may stand there: wholly on the screen, below what hangs at its top,
// and clear of its corners.
struct Heights {
  float Lowest;
  float Highest;
};
Heights HeightsAt(const engine::canvas::Rectangle& marker, float x);

}  // namespace ui::markers
