#pragma once

#include <functional>
#include <optional>
#include <string>

#include "ecs/model/CompleteActionSourceType.h"

// Offers to pay for an action. The window that takes the offer calls back with how the player paid, or never
// when the player closes it.
namespace signals {

// The fields that all offers have.
struct SignalExecuteAction {
  std::string Message;
  int Coins = 0;  // 0 when an advert is the only way
  std::function<void(ecs::CompleteActionSourceType)> ExecuteAction;
};

struct SignalVideoAdOrCoins : SignalExecuteAction {
  std::string AdPlace;
};

// Where the player was when he was offered something, for reports of sales.
ENUM(EIapSourceType, UnlockNextDayTasksInDiary = 11)

struct SignalActionForCoins : SignalExecuteAction {
  std::optional<EIapSourceType> IapSourceType;
};

struct SignalActionForAd : SignalExecuteAction {
  std::string AdPlace;
};

}  // namespace signals
