/*
 * Declares three systems for selecting by uid, unselecting by uid and selecting by type. The first
 * two write the mark on the stacks through the game context. The third does not touch the mark: it
 * looks for a stack through the container service and asks for its selection through the action
 * context.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/SelectItemInContainer.h"
#include "ecs/model/action/SelectSlot.h"
#include "ecs/model/action/UnselectSlot.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IContainerService.h"

namespace ecs {
class GameContext;
}

// Selecting a stack deselects the others of its container.
namespace game::items {

class SelectSlotSystem : public ecs::RequestSystem<&ecs::ActionEntity::selectSlot> {
 public:
  SelectSlotSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : RequestSystem(action, ecs::ActionMatcher::SelectSlot()), _game(game) {}

 private:
  // Does nothing if the uid is unknown or the thing lies in no container, so an existing selection
  // survives a stale request.
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
};

class UnselectSlotSystem : public ecs::RequestSystem<&ecs::ActionEntity::unselectSlot> {
 public:
  UnselectSlotSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : RequestSystem(action, ecs::ActionMatcher::UnselectSlot()), _game(game) {}

 private:
  // Clears one stack and selects no other in its place.
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
};

// Selects the first stack of a type in a container.
class SelectItemInContainerSystem : public ecs::RequestSystem<&ecs::ActionEntity::selectItemInContainer> {
 public:
  SelectItemInContainerSystem(ecs::ActionContext& action, IContainerService& containerService)
      : RequestSystem(action, ecs::ActionMatcher::SelectItemInContainer()),
        _action(action),
        _containerService(containerService) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  IContainerService& _containerService;
};

}  // namespace game::items
