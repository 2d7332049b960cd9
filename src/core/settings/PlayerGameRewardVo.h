/*
 * Carries the experience coefficients and coin rates for followers and eliminations, and hands
 * them out through an interface. CreatePlayerGameRewardVo replaces Data as a whole when a server
 * sets the model.
 */
#pragma once

#include "core/settings/IPlayerGameRewardVo.h"

namespace core::settings {

// Also serves directly as the server's model, so renaming a described member changes the form that
// is read from its JSON.
struct PlayerGameReward {
  RewardXpCoefficients XpForFollowersCoeffs;
  RewardXpCoefficients XpForEliminationsCoeffs;
  float CoinsPerCapturedFollower = 0;
  float CoinsPerElimination = 0;
};
DESCRIBE(PlayerGameReward, XpForFollowersCoeffs, XpForEliminationsCoeffs, CoinsPerCapturedFollower,
         CoinsPerElimination)

class PlayerGameRewardVo : public IPlayerGameRewardVo {
 public:
  PlayerGameReward Data;

  const RewardXpCoefficients& XpForFollowersCoeffs() const override { return Data.XpForFollowersCoeffs; }
  const RewardXpCoefficients& XpForEliminationsCoeffs() const override {
    return Data.XpForEliminationsCoeffs;
  }
  float CoinsPerCapturedFollower() const override { return Data.CoinsPerCapturedFollower; }
  float CoinsPerElimination() const override { return Data.CoinsPerElimination; }
};

}  // namespace core::settings
