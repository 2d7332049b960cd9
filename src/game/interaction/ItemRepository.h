/*
 * Finds the pool for a type of object and takes a view out of it. The map is filled in the
 * constructor and doesn't own the pools, which must outlive it.
 */
#pragma once

#include <map>
#include <vector>

#include "game/interaction/IItemRepository.h"
#include "game/interaction/IObjectPool.h"

namespace game::interaction {

// Takes views out of the pool of their type.
class ItemRepository : public IItemRepository {
 public:
  explicit ItemRepository(std::vector<IObjectPool*> pools) {
    // Each type may come once: a second pool for it isn't inserted, and the constructor throws.
    for (IObjectPool* pool : pools)
      if (!_pools.emplace(pool->Type(), pool).second)
        throw engine::ArgumentError("An item with the same key has already been added.");
  }

  bool HasItem(ecs::ObjectType type) const override { return _pools.contains(type); }
  // Throws for a type without a pool, so HasItem has to be asked before.
  InteractableView& GetItem(ecs::ObjectType type) override { return _pools.at(type)->Spawn(); }

 private:
  std::map<ecs::ObjectType, IObjectPool*> _pools;
};

}  // namespace game::interaction
