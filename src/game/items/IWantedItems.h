#pragma once

#include "ecs/model/ObjectType.h"

namespace game::items {

// Knows what the player is looking for in crates at present. He gets it first.
class IWantedItems {
 public:
  virtual ~IWantedItems() = default;
  virtual bool IsWanted(ecs::ObjectType type) const = 0;
};

}  // namespace game::items
