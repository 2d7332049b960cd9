#pragma once

#include "core/settings/GameLogVo.h"

namespace core::settings {

class IGameLogsBase {
 public:
  virtual ~IGameLogsBase() = default;
  virtual const GameLogVo& GetPatternByLogType(GameLogType type) const = 0;  // throws when there is none
};

}  // namespace core::settings
