/*
 * Turns a request to unlock the next day's tasks into a question with a price. CarryOut puts the
 * text, the price and the wrapped callback on a new signal entity. It unlocks nothing itself but
 * leaves that to the callback.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/action/UnlockNextDayTasksForCoinsInDiary.h"
#include "ecs/model/signal/SignalExecuteActionForCoins.h"
#include "ecs/runtime/RequestSystem.h"

namespace quests {

// Offers the tasks of the next day for coins.
class UnlockNextDayTasksForCoinsInDiarySystem
    : public ecs::RequestSystem<&ecs::ActionEntity::unlockNextDayTasksForCoinsInDiary> {
 public:
  UnlockNextDayTasksForCoinsInDiarySystem(ecs::ActionContext& action, ecs::SignalContext& signal)
      : RequestSystem(action, ecs::ActionMatcher::UnlockNextDayTasksForCoinsInDiary()), _signal(signal) {}

 protected:
  void CarryOut(const Request& request) override {
    // Holds its own copy of the callback, so it does not depend on how long the request lives. The
    // source of the completion is ignored, and an empty callback is skipped.
    const auto paid = [complete = request.CompleteAction](ecs::CompleteActionSourceType) {
      if (complete) complete();
    };
    _signal.CreateEntity().AddSignalExecuteActionForCoins(signals::SignalActionForCoins{
        {"Do you want to unlock tasks for the next day?", request.CoinsPrice, paid},
        signals::EIapSourceType::UnlockNextDayTasksInDiary});
  }

 private:
  ecs::SignalContext& _signal;
};

}  // namespace quests
