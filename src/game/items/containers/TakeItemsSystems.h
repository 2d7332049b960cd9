#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/TakeAllItemsFromContainer.h"
#include "ecs/model/action/TakeDoubleItemsFromContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IContainerService.h"

namespace ecs {
class GameContext;
}

// These systems empty a container into the player's bag. After the frame's moves, CompleteTakeItemsSystems.h
// looks what is left.
namespace game::items {

class TakeAllItemsFromContainerSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::takeAllItemsFromContainer> {
 public:
  TakeAllItemsFromContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                  IContainerService& containerService)
      : RequestSystem(action, ecs::ActionMatcher::TakeAllItemsFromContainer()),
        _action(action),
        _game(game),
        _containerService(containerService) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  IContainerService& _containerService;
};

// The reward for an advert. It works for crates only, and doubles what they came with.
class TakeDoubleItemsFromContainerSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::takeDoubleItemsFromContainer> {
 public:
  TakeDoubleItemsFromContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                     IContainerService& containerService)
      : RequestSystem(action, ecs::ActionMatcher::TakeDoubleItemsFromContainer()),
        _action(action),
        _game(game),
        _containerService(containerService) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  IContainerService& _containerService;
};

}  // namespace game::items
