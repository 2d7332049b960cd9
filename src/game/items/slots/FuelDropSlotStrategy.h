#pragma once

#include "ecs/model/ActionContext.h"
#include "game/items/IDropSlotStrategy.h"

namespace game::items {

// The rules of the burner's slots: they take fuel, as much as fits.
class FuelDropSlotStrategy : public IDropSlotStrategy {
 public:
  explicit FuelDropSlotStrategy(ecs::ActionContext& action) : _action(action) {}
  void MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid, ecs::Uid itemUid,
                      int slotIndex) override;

 private:
  ecs::ActionContext& _action;
};

}  // namespace game::items
