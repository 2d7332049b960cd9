/*
 * Pools effect views of one type. Spawn takes a view from the base pool and tells it its type, and
 * Despawn unlinks the view before the base pool takes it back.
 */
#pragma once

#include "game/interaction/FxView.h"
#include "game/interaction/IFxObjectPool.h"
#include "game/world/TransformMemoryPool.h"

namespace game::interaction {

class FxObjectPool : public world::TransformMemoryPool<FxView, IFxObjectPool> {
 public:
  FxObjectPool(core::settings::FxType type, std::function<FxView&()> create)
      : TransformMemoryPool(std::move(create)), _type(type) {}

  core::settings::FxType Type() const override { return _type; }
  FxView& Spawn() override {
    FxView& view = TransformMemoryPool::Spawn();
    // Done at each spawn, not just at creation, so a reused view is set up again too.
    view.OnSpawn(_type);
    return view;
  }
  void Despawn(FxView& view) override {
    // Must come before the return to the pool, or an idle view would go there still linked.
    view.Unlink();
    TransformMemoryPool::Despawn(view);
  }

 private:
  const core::settings::FxType _type;
};

}  // namespace game::interaction
