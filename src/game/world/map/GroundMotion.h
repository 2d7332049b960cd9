/*
 * Reads the ground speed of a match, 0 if it has none, and tells whether that counts as movement.
 */
#pragma once

#include <cmath>

#include "ecs/model/MatchContext.h"
#include "ecs/model/match/GroundSpeed.h"

namespace game::world {

constexpr float LeastGroundSpeed = 0.001f;  // what is slower stands still

inline float GroundSpeedOf(ecs::MatchContext& match) {
  return match.hasGroundSpeed() ? match.groundSpeed().Value : 0;
}
// The sign does not matter, and a speed of exactly 0.001 counts as moving.
inline bool IsGroundMoving(ecs::MatchContext& match) {
  return std::abs(GroundSpeedOf(match)) >= LeastGroundSpeed;
}

}  // namespace game::world
