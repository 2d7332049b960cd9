#pragma once

#include "ecs/model/action/SelectItemInContainer.h"
#include "ecs/model/action/SelectSlot.h"
#include "ecs/model/action/UnselectSlot.h"
#include "game/items/IContainerService.h"
#include "game/items/containers/RequestSystem.h"

namespace ecs {
class GameContext;
}

// At most one stack of each container is selected.
namespace game::items {

class SelectSlotSystem : public RequestSystem<&ecs::ActionEntity::selectSlot> {
 public:
  SelectSlotSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : RequestSystem(action, ecs::ActionMatcher::SelectSlot()), _game(game) {}

 private:
  void CarryOut(const Request& request, ecs::ActionEntity& entity) override;

  ecs::GameContext& _game;
};

class UnselectSlotSystem : public RequestSystem<&ecs::ActionEntity::unselectSlot> {
 public:
  UnselectSlotSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : RequestSystem(action, ecs::ActionMatcher::UnselectSlot()), _game(game) {}

 private:
  void CarryOut(const Request& request, ecs::ActionEntity& entity) override;

  ecs::GameContext& _game;
};

// For those who know what they want and not where it lies.
class SelectItemInContainerSystem : public RequestSystem<&ecs::ActionEntity::selectItemInContainer> {
 public:
  SelectItemInContainerSystem(ecs::ActionContext& action, IContainerService& containerService)
      : RequestSystem(action, ecs::ActionMatcher::SelectItemInContainer()),
        _action(action),
        _containerService(containerService) {}

 private:
  void CarryOut(const Request& request, ecs::ActionEntity& entity) override;

  ecs::ActionContext& _action;
  IContainerService& _containerService;
};

}  // namespace game::items
