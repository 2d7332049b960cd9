#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/base/EnumNames.h"

namespace game::interaction {

class ItemInHand;
class ItemsContainer;

// Where the player's body can hold something.
ENUM(EItemPlace, RightHand = 0)

// Hangs shapes of things on the player's body, and takes them off again.
class IItemHandler {
 public:
  struct Attached {
    ecs::ObjectType Type{};
    ItemInHand* Item = nullptr;  // null when the place is empty
  };

  virtual ~IItemHandler() = default;
  virtual void SetItemContainer(const ItemsContainer& container) = 0;  // the body; it holds nothing yet
  // Throws for what nobody can hold, and for a place that the body does not have.
  virtual ItemInHand& HandleAttachItem(EItemPlace place, ecs::ObjectType type) = 0;
  virtual Attached GetAttachedItem(EItemPlace place) const = 0;
  virtual void HandleDetachItem(EItemPlace place) = 0;
};

}  // namespace game::interaction
