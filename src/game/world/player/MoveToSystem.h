/*
 * Declares the system that turns move requests into velocity.
 */
#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/model/ActionEntity.h"
#include "ecs/model/action/MoveTo.h"
#include "ecs/runtime/RequestSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Pushes an entity along, for one frame.
class MoveToSystem : public ecs::RequestSystem<&ecs::ActionEntity::moveTo> {
 public:
  MoveToSystem(ecs::ActionContext& action, ecs::GameContext& game, core::ITimeProvider& timeProvider);

 private:
  // Ignores entities that are missing, destroyed, or without a position or link.
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  // Gives the frame time, which keeps the speed independent of the frame rate.
  core::ITimeProvider& _timeProvider;
};

}  // namespace game::world
