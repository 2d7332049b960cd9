#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/AddItemToFuelSlot.h"
#include "ecs/model/action/GenerateItemsInFuelSlot.h"
#include "ecs/runtime/RequestSystem.h"

namespace ecs {
class GameContext;
}

// How fuel gets into the burner. What lies in a slot is fuel at once; pieces are only how it is shown.
namespace game::items {

// Puts a stack into a slot, as much of it as fits. A stack that two slots want at once goes to the first.
class AddItemFromContainerToFuelSlotSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  AddItemFromContainerToFuelSlotSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : ReactiveSystem(action, {ecs::ActionMatcher::AddItemFromContainerToFuelSlot().Added()}),
        _action(action),
        _game(game) {}

 private:
  bool Filter(ecs::ActionEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;
  void Offer(ecs::Uid stack, ecs::Uid slot);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
};

// A slot takes one kind of fuel, and none before it has been unlocked: it would never burn there.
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

// A gift: more of what is in the slot already, even if the burner is full.
class GenerateItemsInFuelSlotSystem : public ecs::RequestSystem<&ecs::ActionEntity::generateItemsInFuelSlot> {
 public:
  GenerateItemsInFuelSlotSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : RequestSystem(action, ecs::ActionMatcher::GenerateItemsInFuelSlot()), _game(game) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
};

}  // namespace game::items
