#pragma once

#include "engine/describe/Describe.h"

namespace core::settings {

// A + B * level / C
struct RewardXpCoefficients {
  float A = 0;
  float B = 0;
  float C = 0;
};
DESCRIBE(RewardXpCoefficients, A, B, C)

// What a match would give.
class IPlayerGameRewardVo {
 public:
  virtual ~IPlayerGameRewardVo() = default;
  virtual const RewardXpCoefficients& XpForFollowersCoeffs() const = 0;
  virtual const RewardXpCoefficients& XpForEliminationsCoeffs() const = 0;
  virtual float CoinsPerCapturedFollower() const = 0;
  virtual float CoinsPerElimination() const = 0;
};

}  // namespace core::settings
