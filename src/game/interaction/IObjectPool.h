#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/compose/MemoryPool.h"

namespace game::interaction {

class InteractableView;

// The views of one type of object that wait to be used again.
class IObjectPool : public engine::compose::IMemoryPool<InteractableView> {
 public:
  virtual ecs::ObjectType Type() const = 0;
};

}  // namespace game::interaction
