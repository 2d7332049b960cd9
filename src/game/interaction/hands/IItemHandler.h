#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/base/EnumNames.h"

namespace game::interaction {

class ItemInHand;
class ItemsContainer;

// The places on the player's body that can hold something.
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
  // Throws when the thing can't be held or the body does not have that place.
  virtual ItemInHand& HandleAttachItem(EItemPlace place, ecs::ObjectType type) = 0;
  virtual Attached GetAttachedItem(EItemPlace place) const = 0;
  virtual void HandleDetachItem(EItemPlace place) = 0;
};

}  // namespace game::interaction
