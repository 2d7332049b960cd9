/*
 * Gives the text pattern for a type of notification. There is one type so far, with the value 0.
 */
#pragma once

#include <string>

#include "engine/base/EnumNames.h"

namespace core::settings {

ENUM(EGameNotificationType, EnterLocation = 0)

class IGameNotificationBase {
 public:
  virtual ~IGameNotificationBase() = default;
  virtual const std::string& GetPatternByNotificationType(EGameNotificationType type) const = 0;  // or throws
};

}  // namespace core::settings
