#pragma once

#include "engine/compose/MemoryPool.h"
#include "engine/scene/Object.h"

namespace game::world {

// Keeps scene objects for reuse. Free ones lie far below the world, which costs less than switching them off
// or making new ones. T is the script that stands for its object.
template <class T, class Interface = engine::compose::IMemoryPool<T>>
class TransformMemoryPool : public engine::compose::MemoryPool<T, Interface> {
 public:
  explicit TransformMemoryPool(std::function<T&()> create, int startingSize = 0)
      : engine::compose::MemoryPool<T, Interface>(startingSize, HooksFor(std::move(create))) {}

 private:
  using Object = engine::scene::Object;
  using Parent = engine::scene::Ref<Object>;

  static engine::compose::PoolHooks<T> HooksFor(std::function<T&()> create) {
    const auto home = std::make_shared<Parent>();
    return {.Create =
                [create = std::move(create)] {
                  T& item = create();
                  return std::shared_ptr<T>(&item, [object = Parent(item.Owner())](T*) {
                    if (object) object->Destroy();  // unless its scene has gone before the pool
                  });
                },
            .OnCreated =
                [home](T& item) {
                  Park(item.Owner());
                  *home = item.Owner().Parent();
                },
            .OnSpawned = nullptr,
            .OnDespawned =
                [home](T& item) {
                  Object& object = item.Owner();
                  if (object.Parent() != home->Get())
                    object.SetParent(home->Get(), engine::scene::Keep::LocalPose);
                  Park(object);
                },
            .OnDestroyed = nullptr};
  }

  static void Park(Object& object) {
    object.SetLocalPosition({0, -1000, 0});
    object.SetLocalRotation({});
  }
};

}  // namespace game::world
