/*
 * Pools interactable views of one object type. Each view that leaves the pool carries a callback
 * which brings it back, so its user need not know the pool.
 */
#pragma once

#include "game/interaction/IObjectPool.h"
#include "game/interaction/InteractableView.h"
#include "game/world/TransformMemoryPool.h"

namespace game::interaction {

class ObjectPool : public world::TransformMemoryPool<InteractableView, IObjectPool> {
 public:
  ObjectPool(ecs::ObjectType type, std::function<InteractableView&()> create)
      : TransformMemoryPool(std::move(create)), _type(type) {}

  ecs::ObjectType Type() const override { return _type; }
  InteractableView& Spawn() override {
    InteractableView& view = TransformMemoryPool::Spawn();
    // The callback holds a bare pointer to this pool, so the pool must outlive its spawned views
    // and must not move. It is set anew at each spawn.
    view.SetDespawn([this](InteractableView& used) { Despawn(used); });
    return view;
  }

 private:
  const ecs::ObjectType _type;
};

}  // namespace game::interaction
