#pragma once

#include "core/settings/ConstructionSettingVo.h"
#include "ecs/model/ConstructionPlace.h"
#include "engine/base/Vector.h"

// Where the cells of the building grid lie, in metres from the middle of the deck. Floors lie two cells
// apart. The cells between them are their edges, on which walls stand. A storey is 4 m high and has two
// layers of cells: the even one for floors and walls, the odd one for furniture and stairs.
namespace game::building {

ecs::ConstructionPlace WorldToPlace(core::settings::EConstructionType constructionType,
                                    engine::Vector3 position);
// Floors, stairs and furniture stand on tiles, two cells wide.
ecs::ConstructionPlace NearestTile(core::settings::EConstructionType constructionType,
                                   engine::Vector3 position);
// Walls stand on edges only, so the nearest edge counts, not the cell.
ecs::ConstructionPlace NearestWall(engine::Vector3 position);
engine::Vector3 Floor(engine::Vector3 position);  // the nearest point on a floor
// The coordinates without their fractions.
constexpr ecs::ConstructionPlace ToPlace(engine::Vector3 v) {
  return {static_cast<int>(v.X), static_cast<int>(v.Y), static_cast<int>(v.Z)};
}

constexpr engine::Vector3 ToVector3(ecs::ConstructionPlace place) {
  return {static_cast<float>(place.X), 4.0f * (place.Y / 2), static_cast<float>(place.Z)};
}
// The same with storeys of 2 m. Used where only the ground plan counts.
constexpr engine::Vector3 PlaceToWorld(ecs::ConstructionPlace place) {
  return {static_cast<float>(place.X), 2.0f * (place.Y / 2), static_cast<float>(place.Z)};
}

}  // namespace game::building
