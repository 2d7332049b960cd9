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
      return at(engine::ToInt(std::ceil((position.Y + 1) / 2)));
  }
  throw engine::OutOfRangeError("constructionType");
}

engine::Vector3 Floor(engine::Vector3 position) {
  using engine::RoundToEven;
  return {RoundToEven(position.X), 2 * RoundToEven(position.Y / 2), RoundToEven(position.Z)};
}

}  // namespace game::building
