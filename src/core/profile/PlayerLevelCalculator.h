/*
 * Declares how experience becomes a level and a progress fraction. Nothing is cached: each call
 * walks the progression table again, so that table must outlive the calculator.
 */
#pragma once

#include "core/settings/IPlayerXpProgressionVo.h"

namespace core::profile {

class IPlayerLevelCalculator {
 public:
  virtual ~IPlayerLevelCalculator() = default;
  // PlayerLevelCalculator throws on an empty table and stays at the last level beyond the last
  // threshold.
  virtual int CalcCurrentPlayerLevelByXp(int xp) const = 0;
  virtual float CalcPlayerLevelProgress(int xp) const = 0;  // from 0 up to 1, where the next level begins
};

class PlayerLevelCalculator final : public IPlayerLevelCalculator {
 public:
  explicit PlayerLevelCalculator(const settings::IPlayerXpProgressionVo& progression)
      : _progression(progression) {}

  int CalcCurrentPlayerLevelByXp(int xp) const override;
  float CalcPlayerLevelProgress(int xp) const override;
  int GetPlayerMinXpByLevel(int playerLevel) const;

 private:
  const settings::IPlayerXpProgressionVo& _progression;
};

}  // namespace core::profile
