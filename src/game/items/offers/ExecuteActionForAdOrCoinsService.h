/*
 * Offers an action for an advert or for coins by raising a signal. The signal context must outlive
 * the service, which keeps only a reference to it.
 */
#pragma once

#include "game/items/IExecuteActionService.h"

namespace ecs {
class SignalContext;
}

namespace game::items {

class ExecuteActionForAdOrCoinsService : public IExecuteActionService {
 public:
  explicit ExecuteActionForAdOrCoinsService(ecs::SignalContext& signal) : _signal(signal) {}
  void Execute(const std::string& message, int price, const std::string& adPlace,
               Action executeAction) override;

 private:
  ecs::SignalContext& _signal;
};

}  // namespace game::items
