#pragma once

#include "core/settings/IEnvironmentSettings.h"
#include "ecs/runtime/IntervalExecuteSystem.h"
#include "tutorial/TutorialState.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// The player gets hungry and thirsty, and who has nothing left of either wastes away.
class EnvironmentSystem : public ecs::IntervalExecuteSystem {
 public:
  EnvironmentSystem(ecs::GameContext& game, ecs::ActionContext& action,
                    const core::settings::IEnvironmentSettings& settings, core::ITimeProvider& time,
                    const tutorial::TutorialState& tutorial)
      : IntervalExecuteSystem(time, 1),
        _game(game),
        _action(action),
        _settings(settings),
        _tutorial(tutorial) {}

 private:
  void UpdateInterval() override;

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const core::settings::IEnvironmentSettings& _settings;
  const tutorial::TutorialState& _tutorial;
};

}  // namespace game::world
