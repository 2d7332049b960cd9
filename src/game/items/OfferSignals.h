#pragma once

#include <functional>
#include <string>

#include "ecs/model/CompleteActionSourceType.h"

// Offers to pay for an action. The window that takes the offer calls back with how the player paid, or never
// when the player closes it.
namespace signals {

struct SignalVideoAdOrCoins {
  std::string Message;
  int Coins = 0;
  std::string AdPlace;
  std::function<void(ecs::CompleteActionSourceType)> ExecuteAction;
};

struct SignalActionForCoins {
  std::string Message;
  int Coins = 0;
  std::function<void(ecs::CompleteActionSourceType)> ExecuteAction;
};

struct SignalActionForAd {
  std::string Message;
  std::string AdPlace;
  std::function<void(ecs::CompleteActionSourceType)> ExecuteAction;
};

}  // namespace signals
