/*
 * Finds the pool for a type of effect in a map that is filled once, in the constructor. The pools
 * are held by plain pointers and not deleted here, so they must outlive the repository.
 */
#pragma once

#include <map>
#include <vector>

#include "game/interaction/IFxObjectPool.h"
#include "game/interaction/IFxRepository.h"

namespace game::interaction {

// Takes effects out of the pool of their type, and puts them back.
class FxRepository : public IFxRepository {
 public:
  explicit FxRepository(std::vector<IFxObjectPool*> pools) {
    for (IFxObjectPool* pool : pools)
      if (!_pools.emplace(pool->Type(), pool).second)
        throw engine::ArgumentError("An item with the same key has already been added.");
  }

  bool HasItem(core::settings::FxType type) const override { return _pools.contains(type); }
  // Throws for a type without a pool, so callers ask HasItem first.
  FxView& GetItem(core::settings::FxType type) override { return _pools.at(type)->Spawn(); }
  void Despawn(FxView& item, core::settings::FxType type) override { _pools.at(type)->Despawn(item); }

 private:
  std::map<core::settings::FxType, IFxObjectPool*> _pools;
};

}  // namespace game::interaction
