/*
 * Gives the text pattern for a kind of notification. The first entry of that kind in Data wins,
 * and a kind without an entry throws an ArgumentError.
 */
#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IGameNotificationBase.h"
#include "core/settings/MayMiss.h"

namespace core::settings {

struct GameNotificationVo {
  EGameNotificationType NotificationType{};
  std::string Pattern;
  std::string LocalizationKey;
};
MAY_MISS(GameNotificationVo, LocalizationKey)
DESCRIBE(GameNotificationVo, NotificationType, Pattern, LocalizationKey)

class GameNotificationsBaseScriptable : public IGameNotificationBase {
 public:
  std::vector<GameNotificationVo> Data;

  const std::string& GetPatternByNotificationType(EGameNotificationType type) const override {
    // GetFirst returns the record in Data itself, so the reference to its Pattern stays good until
    // Data changes.
    return GetFirst<engine::ArgumentError>(Data, &GameNotificationVo::NotificationType, type,
                                           "Pattern for game notification type {0} does not exist")
        .Pattern;
  }
};

}  // namespace core::settings
