#pragma once

#include <functional>
#include <string>

#include "ecs/model/CompleteActionSourceType.h"

namespace game::items {

// Lets the player pay for an action, by an advert or with coins. It only makes the offer: the action runs in
// a later frame, or never when the player declines. Entities may have gone by then, so capture their Uids.
class IExecuteActionService {
 public:
  using Action = std::function<void(ecs::CompleteActionSourceType)>;

  virtual ~IExecuteActionService() = default;
  virtual void Execute(const std::string& message, int price, const std::string& adPlace,
                       Action executeAction) = 0;
};

}  // namespace game::items
