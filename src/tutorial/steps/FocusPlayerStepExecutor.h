#pragma once

#include <optional>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/conditions/TutorialUtils.h"
#include "tutorial/flow/IStepExecutor.h"

namespace tutorial {

// Turns the player's view to a place, for some seconds or until the step ends.
class FocusPlayerStepExecutor : public IStepExecutor {
 public:
  FocusPlayerStepExecutor(Place place, std::optional<float> seconds, ecs::GameContext& game,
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
  static constexpr float Speed = 5;  // share of the remaining angle per second

  void Turn();

  const Place _place;
  const std::optional<float> _seconds;
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const engine::Clock& _clock;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _turning;
  engine::Subscription _end;
};

}  // namespace tutorial
