#pragma once

#include "core/settings/ConstructionSettingVo.h"
#include "ecs/model/ConstructionPlace.h"
#include "engine/base/Vector.h"

// Where the cells of the building grid lie, in metres from the middle of the deck. A floor takes two cells by
// two, with the edges that it shares with its neighbours between them; walls stand on the edges. A storey is
// 4 m high and has two layers of cells: the even one for floors and walls, the odd one for what stands on
// them.
namespace game::building {

ecs::ConstructionPlace WorldToPlace(core::settings::EConstructionType constructionType,
                                    engine::Vector3 position);
engine::Vector3 Floor(engine::Vector3 position);  // on the floor that is nearest

constexpr engine::Vector3 ToVector3(ecs::ConstructionPlace place) {
  return {static_cast<float>(place.X), 4.0f * (place.Y / 2), static_cast<float>(place.Z)};
}
// The same with storeys of 2 m, for whom only the ground plan counts.
constexpr engine::Vector3 PlaceToWorld(ecs::ConstructionPlace place) {
  return {static_cast<float>(place.X), 2.0f * (place.Y / 2), static_cast<float>(place.Z)};
}

}  // namespace game::building
