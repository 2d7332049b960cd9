#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/flow/IStepExecutor.h"
#include "tutorial/steps/Place.h"

namespace tutorial {

// Turns the player's eyes to a place for a while, and then leaves them to him.
class FocusPlayerTemporaryStepExecutor : public IStepExecutor {
 public:
  FocusPlayerTemporaryStepExecutor(Place place, float seconds, ecs::GameContext& game,
                                   ecs::ActionContext& action, const engine::Clock& clock,
                                   engine::streams::Scheduler& scheduler)
      : _place(std::move(place)),
        _seconds(seconds),
        _game(game),
        _action(action),
        _clock(clock),
        _scheduler(scheduler) {}

  void Execute() override;
  void Reset() override;

 private:
  static constexpr float Speed = 5;  // of the way that is left, a second

  void Turn();

  const Place _place;
  const float _seconds;
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const engine::Clock& _clock;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _turning;
  engine::Subscription _end;
};

}  // namespace tutorial
