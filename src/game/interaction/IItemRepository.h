#pragma once

#include "ecs/model/ObjectType.h"

namespace game::interaction {

class InteractableView;

class IItemRepository {
 public:
  virtual ~IItemRepository() = default;
  virtual bool HasItem(ecs::ObjectType type) const = 0;
  virtual InteractableView& GetItem(ecs::ObjectType type) = 0;  // only of a type that it has
};

}  // namespace game::interaction
