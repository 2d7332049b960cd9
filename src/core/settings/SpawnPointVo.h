#pragma once

#include "core/settings/LootChanceVo.h"
#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"

namespace core::settings {

// A place inside an oasis or a composite object where one thing of several may lie.
struct SpawnPointVo {
  engine::Vector3 Position;
  engine::Quaternion Rotation;
  std::vector<LootChanceVo> LootChances;
};
DESCRIBE(SpawnPointVo, Position, Rotation, LootChances)

}  // namespace core::settings
