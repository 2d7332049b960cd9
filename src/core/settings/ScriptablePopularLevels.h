/*
 * Holds the speed values and the popularity levels in one described record and serves them
 * read-only; the list is handed out by reference, so it must not outlive this object.
 */
#pragma once

#include "core/settings/IPopularLevels.h"

namespace core::settings {

struct Popularity {
  float BasicSpeed = 0;
  float PlayerSpeedCoeff = 0;
  std::vector<PopularLevel> PopularLevels;
};
DESCRIBE(Popularity, BasicSpeed, PlayerSpeedCoeff, PopularLevels)

class ScriptablePopularLevels : public IPopularLevels {
 public:
  Popularity Data;

  float BasicSpeed() const override { return Data.BasicSpeed; }
  float PlayerSpeedCoeff() const override { return Data.PlayerSpeedCoeff; }
  const std::vector<PopularLevel>& PopularLevels() const override { return Data.PopularLevels; }
};

}  // namespace core::settings
