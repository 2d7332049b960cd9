#pragma once

#include "ecs/model/InteractParameters.h"
#include "engine/base/EnumNames.h"

namespace ecs {

ENUM(InteractType, None = 0, Loot = 1, Resource = 2, Station = 4, Placement = 8, Usable = 16, Weapon = 32,
     PlacedObject = 64, Note = 128)

// What the interact button would act on just now. Without success the player sees why it would not.
struct InteractInfo {
  InteractType Type{};
  InteractParameters Parameters;
  bool Success = true;

  bool operator==(const InteractInfo&) const = default;
};

}  // namespace ecs
