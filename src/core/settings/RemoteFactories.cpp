/*
 * Validates models that came from a server. An Error thrown here makes RemoteSettingsService log
 * the value and try the next server.
 */
#include "core/settings/RemoteFactories.h"

namespace core::settings {

void SimplePlayerXpProgressionVo::Check() const {
  if (playerXpProgressions.empty()) throw engine::Error("there are no levels");
  // Starting from 0 forces the first level and its XP above 0. Levels 1 and 3 with XP 100 and 250
  // pass; with 100 and 100 the second fails.
  int level = 0, xp = 0;
  for (const PlayerLevelProgression& next : playerXpProgressions) {
    if (next.PlayerLevel <= level || next.XpToNextLevel <= xp)
      throw engine::Error(engine::Format("level {0} does not rise", next.PlayerLevel));
    level = next.PlayerLevel;
    xp = next.XpToNextLevel;
  }
}

void SimpleSpinnerRewards::Check() const {
  if (const std::string fault = SpinnerRewards::FaultIn(_allRewards); !fault.empty())
    throw engine::Error(fault);
}

}  // namespace core::settings
