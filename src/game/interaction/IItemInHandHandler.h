#pragma once

#include "ecs/model/ObjectType.h"

namespace ecs {
class GameEntity;
}

namespace game::interaction {

// Shows in the player's hand what he holds, and swings it.
class IItemInHandHandler {
 public:
  virtual ~IItemInHandHandler() = default;
  virtual void HandleEquip(ecs::ObjectType itemInHandType) = 0;
  virtual void HandleInteract(ecs::GameEntity& itemInHand) = 0;
  virtual void HandleDisarm() = 0;
};

}  // namespace game::interaction
