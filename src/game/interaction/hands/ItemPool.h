/*
 * Pools held items of a single object type, fixed at construction, and makes new ones with the
 * given function; Type() tells which type it serves.
 */
#pragma once

#include "game/interaction/hands/IItemPool.h"
#include "game/interaction/hands/ItemInHand.h"
#include "game/world/TransformMemoryPool.h"

namespace game::interaction {

class ItemPool : public world::TransformMemoryPool<ItemInHand, IItemPool> {
 public:
  ItemPool(ecs::ObjectType type, std::function<ItemInHand&()> create)
      : TransformMemoryPool(std::move(create)), _type(type) {}

  ecs::ObjectType Type() const override { return _type; }

 private:
  const ecs::ObjectType _type;
};

}  // namespace game::interaction
