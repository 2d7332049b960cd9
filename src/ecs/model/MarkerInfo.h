#pragma once

#include <cstdint>

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace engine::canvas {
class Sprite;
}

namespace ecs {

ENUM(EMarkerType, Circle = 0, Distance = 1, Exclamation = 2)

// The sign on the screen that points at a thing. Without a sprite it shows the icon of the object type, and
// without that the icon of the thing itself.
struct MarkerInfo {
  EMarkerType Type{};
  const engine::canvas::Sprite* Sprite = nullptr;
  ecs::ObjectType ObjectType{};
  std::int64_t QuestId = 0;
};
MARKS(MarkerInfo, {.Of = "ObjectType", .MayMiss = true}, {.Of = "QuestId", .MayMiss = true})
DESCRIBE(MarkerInfo, Type, Sprite, ObjectType, QuestId)

}  // namespace ecs
