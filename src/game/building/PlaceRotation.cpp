/*
 * Converts between step numbers and rotations about the vertical. CountSteps sets both the size of
 * a step and the point at which counting wraps, so the functions here agree as long as they all
 * use it.
 */
#include "game/building/PlaceRotation.h"

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"
#include "game/building/PlaceSupport.h"

namespace game::building {
namespace {

using core::settings::ESectionType;

int CountSteps(ESectionType section) {
  switch (section) {
    case ESectionType::None:
      return 12;
    case ESectionType::Floor:
    case ESectionType::Stairs:
      return 4;
    case ESectionType::Wall:
      return 2;
    case ESectionType::Pillar:
      throw engine::Error("Not implemented exception");
  }
  throw engine::OutOfRangeError("section");
}

}  // namespace

engine::Quaternion GetRotationBySection(ESectionType section, ecs::ConstructionPlace place, int step) {
  // The counts divide 360 without a remainder, so the integer division is exact. Step 3 of
  // furniture is 3 * 30 = 90 degrees.
  const float degrees = static_cast<float>(step * (360 / CountSteps(section)));
  const bool isAcross = section == ESectionType::Wall && IsRightOrLeftWall(place);
  return engine::Quaternion::Euler(0, isAcross ? degrees + 90 : degrees, 0);
}

int RotatePlace(ESectionType section, int step, bool toRight) {
  const int steps = CountSteps(section);
  if (toRight) return step + 1 < steps ? step + 1 : 0;
  return step > 0 ? step - 1 : steps - 1;
}

// Reverses GetRotationBySection. A side wall at step 1 has 180 + 90 = 270 degrees, and 3 / 2 gives
// 1 again.
int GetRotationFromQuaternion(ESectionType section, engine::Quaternion rotation) {
  const int steps = CountSteps(section);
  const float degrees = rotation.EulerAngles().Y;
  // A wall has two steps of 180 degrees. The quarter of a turn comes from the side on which its cell lies.
  if (section == ESectionType::Wall) return engine::RoundToInt(degrees / 90) / 2 % steps;
  // The remainder brings a nearly full turn back to the start: 350 degrees in 12 steps rounds to
  // 12, which becomes 0.
  return engine::RoundToInt(degrees * static_cast<float>(steps) / 360) % steps;
}

}  // namespace game::building
