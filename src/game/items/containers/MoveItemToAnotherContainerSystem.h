/*
 * Declares the system that carries out a single move request, such as those that ContainerService
 * creates for each stack of a container. Adding goes back through IContainerService, while the
 * removal is left to a request of its own.
 */
#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/MoveItemToAnotherContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IContainerService.h"

namespace ecs {
class GameContext;
class GameEntity;
class SignalContext;
}  // namespace ecs

namespace game::items {

// Moves a whole stack to another container. A stack that does not fit there as a whole stays.
class MoveItemToAnotherContainerSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::moveItemToAnotherContainer> {
 public:
  MoveItemToAnotherContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                   ecs::SignalContext& signal, IContainerService& containerService,
                                   const core::settings::IObjectsSettingBase& objects)
      : RequestSystem(action, ecs::ActionMatcher::MoveItemToAnotherContainer()),
        _action(action),
        _game(game),
        _signal(signal),
        _containerService(containerService),
        _objects(objects) {}

 private:
  void CarryOut(const Request& request) override;
  // Returns false if the target did not accept the pieces; no signal is sent then, and the caller
  // must leave the source as it is. The count already includes the multiplied pieces.
  bool Add(const Request& request, const ecs::GameEntity& stack, int count);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  IContainerService& _containerService;
  // Supplies the largest stack size of a type, which is passed as the capacity when pieces are
  // added.
  const core::settings::IObjectsSettingBase& _objects;
};

}  // namespace game::items
