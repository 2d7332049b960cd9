#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <vector>

#include "engine/base/Bounds.h"
#include "engine/base/Quaternion.h"
#include "engine/render/Affine.h"
#include "engine/render/Blueprint.h"
#include "engine/render/Palette.h"

namespace engine::render {

// The last corner of a face holds the face's colour and direction. So flat faces can share their other
// corners, which saves time without a graphics card.
struct Vertex {
  Vector3 Position;
  std::int8_t Normal[3] = {};
  std::int8_t Height = 127;  // in the whole model; what is below 0 has been rubbed darker by sand
  std::uint8_t Rgb[3] = {};
  std::uint8_t Glow = 0;
};

struct Mesh {
  std::vector<Vertex> Vertices;
  std::vector<std::uint16_t> Indices;  // three for each triangle
  Vector3 Center;                      // of a ball that holds all of it
  float Radius = 0;
  bool Shadows = true;
};

// A model made from a blueprint: pieces that can be moved, each placed in the one that it hangs on.
struct Model {
  struct Piece {
    std::string Name;
    int Above = -1;  // the piece that it hangs on
    Vector3 Position;
    Quaternion Rotation;
    int Mesh = -1;  // in Meshes; -1 when it only carries others
  };

  std::string Name;
  std::vector<Piece> Pieces;  // the first is the model itself and stands at the origin
  std::vector<render::Mesh> Meshes;
  std::vector<render::Mesh> FarMeshes;  // the same with fewer sides, for what is far away
  std::vector<render::Mesh> Shadow;     // throws the shadow of Meshes[0] when there is one
  engine::Bounds Bounds;                // at rest, before an animation moves a piece
  int Triangles = 0;
  Vector2 Icon;  // see Blueprint

  std::vector<Affine> PartsAtRest() const;  // each in the one that it hangs on
};

// Throws an ArgumentError that names the part and the fault. findBlueprint gives the blueprints that this one
// names.
Model BuildModel(std::string name, const Blueprint& blueprint, const Palette& palette,
                 const std::function<const Blueprint&(const std::string&)>& findBlueprint);

}  // namespace engine::render
