/*
 * Rounds positions in metres to cells of the grid. WorldToPlace picks the layer from the height,
 * and the two Nearest functions keep that layer but move the ground plan to a tile or an edge.
 */
#include "game/building/PlacePositions.h"

#include <cmath>

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"

namespace game::building {

using core::settings::EConstructionType;
using engine::RoundToInt;

ecs::ConstructionPlace WorldToPlace(EConstructionType constructionType, engine::Vector3 position) {
  const auto at = [&](int height) {
    return ecs::ConstructionPlace{RoundToInt(position.X), height, RoundToInt(position.Z)};
  };
  switch (constructionType) {
    case EConstructionType::Structure:
      return at(RoundToInt(position.Y / 2));
    case EConstructionType::Furniture:
      // A floor at 0 m gives ceil(0.5) = 1 and one at 4 m gives ceil(2.5) = 3, the odd layers just
      // above them.
      return at(engine::ToInt(std::ceil((position.Y + 1) / 2)));
  }
  throw engine::OutOfRangeError("constructionType");
}

ecs::ConstructionPlace NearestTile(EConstructionType constructionType, engine::Vector3 position) {
  const int height = WorldToPlace(constructionType, position).Y;
  return {2 * RoundToInt(position.X / 2), height, 2 * RoundToInt(position.Z / 2)};
}

ecs::ConstructionPlace NearestWall(engine::Vector3 position) {
  ecs::ConstructionPlace place = WorldToPlace(EConstructionType::Structure, position);
  // An odd sum means that one coordinate is odd, which is an edge. Otherwise the cell is a tile or
  // a corner, and one step along the axis with the larger offset reaches an edge: (0.4, 0.1) goes
  // from (0, 0) to (1, 0).
  if ((place.X + place.Z) % 2 != 0) return place;
  const float x = position.X - static_cast<float>(place.X), z = position.Z - static_cast<float>(place.Z);
  if (std::abs(x) > std::abs(z))
    place.X += x > 0 ? 1 : -1;
  else
    place.Z += z > 0 ? 1 : -1;
  return place;
}

engine::Vector3 Floor(engine::Vector3 position) {
  using engine::RoundToEven;
  return {RoundToEven(position.X), 2 * RoundToEven(position.Y / 2), RoundToEven(position.Z)};
}

}  // namespace game::building
