#pragma once

#include <vector>

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace core::settings {

// How a thing lies in the hand.
struct ItemInHandSetting {
  ecs::ObjectType ItemType{};
  engine::Vector3 LocalPosition;
  engine::Vector3 Rotation;  // degrees
};
DESCRIBE(ItemInHandSetting, ItemType, LocalPosition, Rotation)

class IItemsInHandSettings {
 public:
  virtual ~IItemsInHandSettings() = default;
  virtual const ItemInHandSetting& Get(ecs::ObjectType itemType) const = 0;  // throws for what no hand holds
  virtual const std::vector<ItemInHandSetting>& GetItemsInHandSettings() const = 0;
};

}  // namespace core::settings
