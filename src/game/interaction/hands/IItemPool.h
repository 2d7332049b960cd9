#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/compose/MemoryPool.h"

namespace game::interaction {

class ItemInHand;

// The shapes of one type of tool or weapon that no hand holds now.
class IItemPool : public engine::compose::IMemoryPool<ItemInHand> {
 public:
  virtual ecs::ObjectType Type() const = 0;
};

}  // namespace game::interaction
