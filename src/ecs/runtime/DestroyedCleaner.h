#pragma once

#include "ecs/runtime/SystemKinds.h"
#include "engine/entities/ContextOf.h"

namespace ecs {

// Destroys all entities that are flagged Destroyed. It runs last in a frame, so that all systems have seen
// the flag.
template <class ContextType, class Matcher>
class DestroyedCleaner : public ICleanupSystem {
 public:
  explicit DestroyedCleaner(ContextType& context) : _destroyed(context.GetGroup(Matcher::Destroyed())) {}

  void Cleanup() override {
    for (auto& entity : _destroyed)
      if (entity.IsEnabled()) entity.Destroy();
  }

 private:
  decltype(std::declval<ContextType&>().GetGroup(Matcher::Destroyed())) _destroyed;
};

}  // namespace ecs
