#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/AddItemFromContainerToFuelSlot.h"
#include "ecs/model/action/AddItemToFuelSlot.h"
#include "ecs/model/action/GenerateItemsInFuelSlot.h"
#include "ecs/runtime/RequestSystem.h"

namespace ecs {
class GameContext;
}

// How fuel gets into the burner. A piece becomes fuel as soon as it is in a slot. The number of pieces that
// the slot shows is worked out from its fuel.
namespace game::items {

// Puts as much of a stack into a slot as fits. When two slots are to have the same stack in one frame, the
// first gets it.
class AddItemFromContainerToFuelSlotSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::addItemFromContainerToFuelSlot> {
 public:
  AddItemFromContainerToFuelSlotSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : RequestSystem(action, ecs::ActionMatcher::AddItemFromContainerToFuelSlot()),
        _action(action),
        _game(game) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
};

// Turns pieces into fuel. A slot takes one kind of fuel. A locked slot takes none, since it never burns.
class AddItemToFuelSlotSystem : public ecs::RequestSystem<&ecs::ActionEntity::addItemToFuelSlot> {
 public:
  AddItemToFuelSlotSystem(ecs::ActionContext& action, ecs::GameContext& game,
                          const core::settings::IObjectsSettingBase& objects)
      : RequestSystem(action, ecs::ActionMatcher::AddItemToFuelSlot()), _game(game), _objects(objects) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  const core::settings::IObjectsSettingBase& _objects;
};

// Adds free fuel to a slot, of the kind that is in it, even if the burner is full. Without any fuel in the
// burner the gift waits until there is some.
class GenerateItemsInFuelSlot : public ecs::RequestSystem<&ecs::ActionEntity::generateItemsInFuelSlot> {
 public:
  GenerateItemsInFuelSlot(ecs::ActionContext& action, ecs::GameContext& game)
      : RequestSystem(action, ecs::ActionMatcher::GenerateItemsInFuelSlot()), _action(action), _game(game) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
};

}  // namespace game::items
