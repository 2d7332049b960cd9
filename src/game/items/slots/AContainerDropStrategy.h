#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "game/items/IDropSlotStrategy.h"

namespace game::items {

// The base of the rules for slots with stacks. A moved stack is selected again in its new slot.
class AContainerDropStrategy : public IDropSlotStrategy {
 protected:
  AContainerDropStrategy(ecs::GameContext& game, ecs::ActionContext& action,
                         const core::settings::IObjectsSettingBase& objects)
      : Game(game), Action(action), _objects(objects) {}

  void MoveItemToEmptySlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid, int slotIndex);
  // As many as fit. Gives their number.
  int AddItemsInSlot(ecs::GameEntity& sourceSlot, ecs::GameEntity& destinationSlot);
  void SwapSlots(ecs::GameEntity& sourceSlot, ecs::GameEntity& destinationSlot);

  // The stack in the target slot, or null. A slot that was empty when the player let go may have been filled
  // since.
  ecs::GameEntity* FindTarget(ecs::Uid containerUid, ecs::Uid itemUid, int slotIndex) const;

  ecs::GameContext& Game;
  ecs::ActionContext& Action;

 private:
  void Put(ecs::GameEntity& stack, ecs::Uid containerUid, int slotIndex);

  const core::settings::IObjectsSettingBase& _objects;
};

}  // namespace game::items
