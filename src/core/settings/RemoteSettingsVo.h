#pragma once

#include <vector>

#include "engine/base/DateTime.h"
#include "engine/base/Durations.h"
#include "engine/base/Format.h"
#include "engine/base/Vector.h"

namespace core::settings {

// What a server can say of a match against others, which the game does not have.
struct RemoteSettingsVo {
  int MinionsCount = 0;
  int AiCount = 0;
  engine::TimeSpan FreeSpinThreshold;
  int RoundTimeSec = 0;
  std::vector<engine::Vector3> BotSpawnPoints;
  std::vector<engine::Vector3> PlayerSpawnPoints;

  std::string ToText() const {  // for the log
    return engine::Format("MinionsCount: {0}, AiCount: {1}, FreeSpinThreshold: {2}, RoundTimeSec: {3}",
                          MinionsCount, AiCount, engine::TimeSpanToString(FreeSpinThreshold), RoundTimeSec);
  }
};

}  // namespace core::settings
