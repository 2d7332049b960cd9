#pragma once

#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"

namespace ui::markers {

// Put on what the player has to read or press between the edges of the screen: while it is shown, markers
// that lie on it fade, and let fingers and keys through.
class MarkersGiveWay : public engine::scene::Script {
 public:
  // Of a marker with its middle there. It is less than 1 only on this element or close to it.
  float AlphaAt(engine::Vector2 marker) const;

 private:
  float Shown() const;
};
DESCRIBE_FIELDS(MarkersGiveWay)

}  // namespace ui::markers
