#pragma once

#include "core/services/IntervalExecuteSystem.h"
#include "core/settings/MatchSettings.h"

namespace ecs {
class ActionContext;
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::world {

// Kills a player who stays too far from the balloon, after a countdown that warns him.
class CheckPlayerInSafeAreaSystem : public core::IntervalExecuteSystem, public ecs::IInitializeSystem {
 public:
  CheckPlayerInSafeAreaSystem(ecs::GameContext& game, ecs::SignalContext& signal, ecs::ActionContext& action,
                              const core::settings::MatchSettings& settings, core::ITimeProvider& time);

  void Initialize() override { _secondsLeft = _waitSeconds; }  // a new game begins with a full countdown

 private:
  void UpdateInterval() override;

  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  ecs::ActionContext& _action;
  const float _squaredRadius;
  const int _waitSeconds;
  int _secondsLeft = _waitSeconds;
};

}  // namespace game::world
