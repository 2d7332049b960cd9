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

// Builds a mesh of flat triangles that share as many corners as possible.
class MeshMaker {
 public:
  void Add(const Triangle& triangle);
  Mesh Finish(float foot, float height) &&;  // of the whole model

 private:
  struct Corner {
    Vertex Looks;
    bool IsTaken = false;  // a face has its colour and direction on this corner
    float Height = 0;
  };
  using Place = std::array<float, 3>;

  std::vector<Corner> _corners;
  std::multimap<Place, std::uint16_t> _byPlace;
  std::vector<std::uint16_t> _indices;
};

}  // namespace engine::render
