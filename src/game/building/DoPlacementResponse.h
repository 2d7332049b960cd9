#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace game::building {

// The result of placing an object.
struct DoPlacementResponse {
  ecs::ObjectType ObjectType{};
  int PlaceX = 0;
  int PlaceY = 0;
  int PlaceZ = 0;
  bool Success = false;
};
DESCRIBE(DoPlacementResponse, ObjectType, PlaceX, PlaceY, PlaceZ, Success)

}  // namespace game::building
