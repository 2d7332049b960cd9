/*
 * Offers the reward formulas behind an interface, so that callers pass in only the level and the
 * counts of a match.
 */
#pragma once

#include "core/settings/IPlayerGameRewardVo.h"

namespace core::profile {

class IGameResultRewardCalculator {
 public:
  virtual ~IGameResultRewardCalculator() = default;
  virtual int CalcXpReward(int playerLevel, int followerCount, int eliminations) const = 0;
  // Takes no level, as coins depend on the two counts alone.
  virtual int CalcCoinsReward(int followerCount, int eliminations) const = 0;
};

// What a match against others is worth.
class GameResultRewardCalculator final : public IGameResultRewardCalculator {
 public:
  explicit GameResultRewardCalculator(const settings::IPlayerGameRewardVo& rewards) : _rewards(rewards) {}
  int CalcXpReward(int playerLevel, int followerCount, int eliminations) const override;
  int CalcCoinsReward(int followerCount, int eliminations) const override;

 private:
  // Borrowed and read at each calculation, so the settings must outlive the calculator.
  const settings::IPlayerGameRewardVo& _rewards;
};

}  // namespace core::profile
