#pragma once

#include "ecs/runtime/SystemKinds.h"
#include "engine/entities/ContextOf.h"

namespace ecs {

// The end of every entity that is flagged destroyed. It runs last in a frame, so that everybody has seen the
// flag.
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
