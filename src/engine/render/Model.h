#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <vector>

#include "engine/base/Bounds.h"
#include "engine/base/Quaternion.h"
#include "engine/render/Affine.h"
#include "engine/render/Palette.h"
#include "engine/render/Recipe.h"

namespace engine::render {

// A face's colour and direction ride on its last corner, so that faces can share corners and still be flat:
// without a graphics card, each corner costs time.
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

// What one recipe gives: shapes that move as one, each at its place in the one before.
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
  std::vector<render::Mesh> FarMeshes;  // the same with fewer sides, for when nobody could count them
  engine::Bounds Bounds;                // as built, before anything moves
  int Triangles = 0;
  Vector2 Icon;  // see Recipe

  std::vector<Affine> PartsAtRest() const;  // each in the one that it hangs on
};

// Throws an ArgumentError that names the part and the fault. Other recipes are asked for by name.
Model BuildModel(std::string name, const Recipe& recipe, const Palette& palette,
                 const std::function<const Recipe&(const std::string&)>& findRecipe);

}  // namespace engine::render
