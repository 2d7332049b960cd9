#pragma once

#include <vector>

#include "ecs/model/ObjectType.h"
#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct LootChanceVo {
  ecs::ObjectType Type{};
  float Weight = 0;
};
DESCRIBE(LootChanceVo, Type, Weight)

// A place inside an oasis or a composite object where one thing of several may lie.
struct SpawnPointVo {
  engine::Vector3 Position;
  engine::Quaternion Rotation;
  std::vector<LootChanceVo> LootChances;
};
DESCRIBE(SpawnPointVo, Position, Rotation, LootChances)

}  // namespace core::settings
