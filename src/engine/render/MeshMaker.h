#pragma once

#include <array>
#include <map>

#include "engine/render/Model.h"

namespace engine::render {

struct Triangle {
  Vector3 Corners[3];  // clockwise when seen from outside
  float Heights[3] = {};
  std::uint8_t Rgb[3] = {};
  std::uint8_t Glow = 0;
};

// Puts triangles together to a mesh with as few corners as flat faces allow.
class MeshMaker {
 public:
  void Add(const Triangle& triangle);
  Mesh Finish(float foot, float height) &&;  // of the whole model

 private:
  struct Corner {
    Vertex Looks;
    bool IsTaken = false;  // carries a face
    float Height = 0;
  };
  using Place = std::array<float, 3>;

  std::vector<Corner> _corners;
  std::multimap<Place, std::uint16_t> _byPlace;
  std::vector<std::uint16_t> _indices;
};

}  // namespace engine::render
