#pragma once

#include "ecs/model/LootChanceVo.h"
#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"

namespace ecs {

// A place inside an oasis or a composite object where one thing of several may lie.
struct SpawnPointVo {
  engine::Vector3 Position;
  engine::Quaternion Rotation;
  std::vector<LootChanceVo> LootChances;
};
DESCRIBE(SpawnPointVo, Position, Rotation, LootChances)

}  // namespace ecs
