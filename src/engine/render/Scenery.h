#pragma once

#include <vector>

#include "engine/base/Color.h"
#include "engine/render/Affine.h"
#include "engine/render/Material.h"
#include "engine/render/Model.h"

namespace engine::render {

// An area in which soft shapes, such as grass, are pressed down to a height: nothing sticks through a floor
// that lies on them.
struct Press {
  Rect Area;            // x and z
  float Height = 1e6f;  // of its underside
};

// One shape at one place, for one frame.
struct Instance {
  const Mesh* Shape = nullptr;
  const Mesh* FarShape = nullptr;  // null when there is none
  const Mesh* Shadow = nullptr;    // null when the shape throws its own
  Affine Place;
  Color Tint;  // see-through below an alpha of 1
  Paint Colors = Paint::Model;
  bool IsSoft = false;
  const Rim* Outline = nullptr;
  int Layer = 0;
  int Thing = 0;   // the same for all shapes of one model
  Vector3 Center;  // of a ball that holds all of it
  float Radius = 0;
};

// All shapes that the views of a scene show in this frame.
class Scenery {
 public:
  void Clear() { _instances.clear(); }
  void Add(Instance instance);
  // Adds a model at the place of `looks`. The pose of each part is relative to the part that it hangs on.
  void Add(const Model& model, const std::vector<Affine>& parts, Instance looks);
  const std::vector<Instance>& All() const { return _instances; }

 private:
  std::vector<Instance> _instances;
  std::vector<Affine> _places;
};

}  // namespace engine::render
