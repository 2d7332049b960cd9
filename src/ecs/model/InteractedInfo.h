#pragma once

#include <optional>

#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"

namespace ecs {

// Where a look or a shot struck something.
struct InteractedInfo {
  engine::Vector3 HitPoint;
  engine::Vector3 HitNormal;
  float Distance = 0;
  int CollidedObjViewId = 0;  // of the struck scene object itself, not of its root
};
DESCRIBE(InteractedInfo, HitPoint, HitNormal, Distance, CollidedObjViewId)

struct ShotInfo {
  bool HasHit = false;
  engine::Vector3 ShotDirection;  // as the camera sees it, z forward
  float ShotDamage = 0;
  std::optional<ecs::InteractedInfo> InteractedInfo;
};
DESCRIBE(ShotInfo, HasHit, ShotDirection, ShotDamage, InteractedInfo)

}  // namespace ecs
