#pragma once

#include "engine/canvas/Canvases.h"

namespace engine::canvas {

// Finds what lies under a finger. It stands beside the Canvas; without one the canvas takes no touches. A
// game may put its own in its place, to let touches through to chosen elements only.
class RayCaster : public scene::Script {
 public:
  // Adds every element there that takes touches, the topmost first. The first one of the list gets the event.
  virtual void Cast(Vector2 screenPosition, std::vector<Hit>& hits) const;
  // Whether it lets touches through to that element.
  virtual bool Allows(const scene::Object& /*element*/) const { return true; }
};

}  // namespace engine::canvas
