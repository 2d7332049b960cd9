#pragma once

#include "core/services/ITimeProvider.h"
#include "core/settings/ICameraBase.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Turns the player's head smoothly towards a target, until he faces it or reaches the limit of the angle.
class LookToGameTargetSystem : public ecs::IExecuteSystem {
 public:
  LookToGameTargetSystem(ecs::GameContext& game, ecs::ActionContext& action,
                         const core::settings::ICameraBase& cameraBase, core::ITimeProvider& timeProvider)
      : _game(game), _action(action), _cameraBase(cameraBase), _timeProvider(timeProvider) {}

  void Execute() override;

 private:
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const core::settings::ICameraBase& _cameraBase;
  core::ITimeProvider& _timeProvider;
};

}  // namespace game::world
