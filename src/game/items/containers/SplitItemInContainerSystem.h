#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/SplitItemInContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/items/IContainerService.h"
#include "game/items/IObjectFactory.h"

namespace ecs {
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::items {

// Makes two stacks of one. The old one keeps the larger half, and what is taken from it in this frame.
class SplitItemInContainerSystem : public ecs::RequestSystem<&ecs::ActionEntity::splitItemInContainer> {
 public:
  SplitItemInContainerSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::SignalContext& signal,
                             IContainerService& containerService, IObjectFactory& objects,
                             engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::SplitItemInContainer()),
        _action(action),
        _game(game),
        _signal(signal),
        _containerService(containerService),
        _objects(objects),
        _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  IContainerService& _containerService;
  IObjectFactory& _objects;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
