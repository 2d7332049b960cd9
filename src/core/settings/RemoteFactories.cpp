#include "core/settings/RemoteFactories.h"

namespace core::settings {

void SimplePlayerXpProgressionVo::Check() const {
  if (playerXpProgressions.empty()) throw engine::Error("there are no levels");
  int level = 0, xp = 0;
  for (const PlayerLevelProgression& next : playerXpProgressions) {
    if (next.PlayerLevel <= level || next.XpToNextLevel <= xp)
      throw engine::Error(engine::Format("level {0} does not rise", next.PlayerLevel));
    level = next.PlayerLevel;
    xp = next.XpToNextLevel;
  }
}

void SimpleSpinnerRewards::Check() const {
  constexpr std::size_t Most = 24;  // fields that fit on the wheel
  constexpr int MostOfOne = 1'000'000;
  if (_allRewards.empty() || _allRewards.size() > Most)
    throw engine::Error(engine::Format("{0} rewards do not fit on the wheel", _allRewards.size()));
  for (const ecs::RewardVo& reward : _allRewards)
    if (reward.Amount < 1 || reward.Amount > MostOfOne)
      throw engine::Error(engine::Format("{0} is no reward", reward.Amount));
}

}  // namespace core::settings
