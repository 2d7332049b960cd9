#pragma once

#include "engine/render/Affine.h"

namespace engine::render {

struct Ray {
  Vector3 Origin;
  Vector3 Direction;  // of length 1
};

// A point of view: what lies where in a picture of so many pixels.
struct Eye {
  Affine Place;              // looks along Z
  float FieldOfView = 65;    // degrees from the picture's bottom to its top
  float ParallelHeight = 0;  // metres from bottom to top of a view without perspective; 0 for one with it
  float Near = 0.05f;
  float Far = 150;
  int Width = 1280;
  int Height = 720;

  // Pixels from the bottom left, and the distance ahead. What lies behind comes out mirrored, with a negative
  // distance.
  Vector3 ToScreen(Vector3 world) const;
  Vector3 ToWorld(Vector3 screen) const;
  // From (0, 0) at the bottom left to (1, 1).
  Ray Through(Vector2 viewport) const;

  // Half of the picture's width and height in metres, at a distance ahead.
  Vector2 HalfSizeAt(float distance) const;
  // Whether a ball may be in the picture, at least in part.
  bool Sees(Vector3 center, float radius) const;
};

}  // namespace engine::render
