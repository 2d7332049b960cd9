/*
 * Describes each level by its followers, mass, radius and a speed coefficient for the AI. The
 * basic speed and the player's coefficient stand outside the table, so they belong to no single
 * level.
 */
#pragma once

#include <vector>

#include "engine/describe/Describe.h"

namespace core::settings {

struct PopularLevel {
  int Level = 0;
  int FollowersCount = 0;
  int Mass = 0;
  float Radius = 0;
  float AiSpeedCoeff = 0;
};
DESCRIBE(PopularLevel, Level, FollowersCount, Mass, Radius, AiSpeedCoeff)

class IPopularLevels {
 public:
  virtual ~IPopularLevels() = default;
  virtual float BasicSpeed() const = 0;
  virtual float PlayerSpeedCoeff() const = 0;
  virtual const std::vector<PopularLevel>& PopularLevels() const = 0;
};

}  // namespace core::settings
