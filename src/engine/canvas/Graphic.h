#pragma once

#include "engine/base/Color.h"
#include "engine/scene/Object.h"

namespace engine::canvas {

struct Easel;

// What can be seen of an element. An object may have several: they lie on each other in the order of its
// scripts, and its children on top of them.
class Graphic : public scene::Script {
 public:
  engine::Color Color;
  bool Touch = false;  // whether it stops fingers and the mouse; nothing below it then gets them
  // Painted mirrored about its middle: left and right, or top and bottom, change places.
  bool MirrorsX = false;
  bool MirrorsY = false;

  virtual void Paint(const Easel& easel) const = 0;
};

}  // namespace engine::canvas
