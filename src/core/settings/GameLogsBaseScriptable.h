/*
 * Finds the log entry of a type through GetFirst: the first match in Data wins, and a type without
 * an entry throws an ArgumentError.
 */
#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IGameLogsBase.h"

namespace core::settings {

class GameLogsBaseScriptable : public IGameLogsBase {
 public:
  std::vector<GameLogVo> Data;

  const GameLogVo& GetPatternByLogType(GameLogType type) const override {
    return GetFirst<engine::ArgumentError>(Data, &GameLogVo::GameLogType, type,
                                           "Pattern for game log type {0} does not exist");
  }
};

}  // namespace core::settings
