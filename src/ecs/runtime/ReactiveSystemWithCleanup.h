#pragma once

#include "engine/entities/ReactiveSystem.h"

namespace ecs {

// Destroys the entities that it has collected, at the end of the frame. The game has no such system yet.
template <class E>
class ReactiveSystemWithCleanup : public engine::entities::ReactiveSystem<E> {
 protected:
  using engine::entities::ReactiveSystem<E>::ReactiveSystem;

  void React(engine::entities::EntitySpan<E> entities) final {
    for (E& entity : entities) entity.Destroy();
  }
};

}  // namespace ecs
