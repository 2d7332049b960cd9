#pragma once

#include "ecs/model/Uid.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

// Knows what happens when the player drops a stack on a slot of a certain kind. What is against the rules
// changes nothing.
class IDropSlotStrategy {
 public:
  virtual ~IDropSlotStrategy() = default;
  // itemUid is the stack that lies there, Uid::Empty for none; of a fuel slot it is the slot itself.
  virtual void MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid, ecs::Uid itemUid,
                              int slotIndex) = 0;
};

}  // namespace game::items
