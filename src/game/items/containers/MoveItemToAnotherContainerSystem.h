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

// Moves a stack as a whole. Without room for all of it, it stays.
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
  bool Add(const Request& request, ecs::ObjectType type, int count);
  int CountPromised(ecs::Uid stack);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  IContainerService& _containerService;
  const core::settings::IObjectsSettingBase& _objects;
};

}  // namespace game::items
