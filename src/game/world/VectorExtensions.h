#pragma once

#include "engine/base/Vector.h"

// Converts between places in the world and places on a map of the ground.
namespace game::world {

constexpr engine::Vector2 To2D(engine::Vector3 vector) {
  return {vector.X, vector.Z};
}
constexpr engine::Vector3 To3D(engine::Vector2 vector) {
  return {vector.X, 0, vector.Y};
}

}  // namespace game::world
