#pragma once

#include "game/items/IExecuteActionService.h"

namespace ecs {
class SignalContext;
}

namespace game::items {

// For a game without adverts. Bind it in place of ExecuteActionForAdOrCoinsService.
class ExecuteActionForCoinsService : public IExecuteActionService {
 public:
  explicit ExecuteActionForCoinsService(ecs::SignalContext& signal) : _signal(signal) {}
  void Execute(const std::string& message, int price, const std::string& adPlace,
               Action executeAction) override;

 private:
  ecs::SignalContext& _signal;
};

}  // namespace game::items
