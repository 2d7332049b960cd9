/*
 * Declares the system that adds things of one type to a container, with the container service for
 * the placing and the object settings for the size of a stack.
 */
#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IContainerService.h"

namespace ecs {
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::items {

// Puts new things into bags, chests and crates, and tells whether they found room.
class AddItemInContainerSystem : public ecs::RequestSystem<&ecs::ActionEntity::addItemToContainer> {
 public:
  AddItemInContainerSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::SignalContext& signal,
                           IContainerService& containerService,
                           const core::settings::IObjectsSettingBase& objects)
      : RequestSystem(action, ecs::ActionMatcher::AddItemToContainer()),
        _action(action),
        _game(game),
        _signal(signal),
        _containerService(containerService),
        _objects(objects) {}

 private:
  // Separates coins for the inventory from things that need a place in a slot.
  void CarryOut(const Request& request) override;
  // Expects a container that exists and a count other than 0, both checked by CarryOut. The flag
  // goes only into the signals and does not affect the placing.
  void Add(const ecs::AddItemToContainerData& data, bool isInventory);
  void RememberBrought(ecs::Uid uid, int count);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  IContainerService& _containerService;
  // Asked for the capacity only when the request brings none.
  const core::settings::IObjectsSettingBase& _objects;
};

}  // namespace game::items
