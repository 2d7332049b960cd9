/*
 * Declares the system that finishes an expansion, with the container service for the slots and the
 * signal context for telling of them.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/CompleteExpandContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IContainerService.h"

namespace ecs {
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::items {

// Adds the slots that the player has paid for.
class CompleteExpandContainerSystem : public ecs::RequestSystem<&ecs::ActionEntity::completeExpandContainer> {
 public:
  CompleteExpandContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                ecs::SignalContext& signal, IContainerService& containerService)
      : RequestSystem(action, ecs::ActionMatcher::CompleteExpandContainer()),
        _game(game),
        _signal(signal),
        _containerService(containerService) {}

 private:
  // The container is looked up by its uid each time, so the request may outlive it.
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  // Adds the slots and returns the total, which goes into the signal.
  IContainerService& _containerService;
};

}  // namespace game::items
