#pragma once

#include "core/services/IntervalExecuteSystem.h"
#include "core/settings/IEnvironmentSettings.h"
#include "game/TutorialState.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Lowers the player's food and water with time, and his health while one of them is at 0.
class EnvironmentSystem : public core::IntervalExecuteSystem {
 public:
  EnvironmentSystem(ecs::GameContext& game, ecs::ActionContext& action,
                    const core::settings::IEnvironmentSettings& settings, core::ITimeProvider& time,
                    const game::TutorialState& tutorial)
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
  const game::TutorialState& _tutorial;
};

}  // namespace game::world
