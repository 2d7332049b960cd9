/*
 * Defines the record that carries one log entry to the handlers, and its levels.
 */
#pragma once

#include <string>

#include "engine/base/DateTime.h"
#include "engine/base/EnumNames.h"

namespace core::logging {

// The numbers do not rank by gravity: Debug is 6 and Error 3, so don't compare levels with < or >.
ENUM(Level, None = 0, Info = 1, Warning = 2, Error = 3, Severe = 4, Fine = 5, Debug = 6)

struct LogMessage {
  engine::DateTime DateTime;  // as the player's clock shows it
  logging::Level Level{};
  std::string Text;
  std::string CallingClass;
  std::string CallingMethod;
  int LineNumber = 0;
  std::string Color;
};

}  // namespace core::logging
