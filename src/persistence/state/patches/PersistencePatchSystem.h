/*
 * Applies the outstanding patches when the systems are initialized; the world that they change
 * must be there by then.
 */
#pragma once

#include "ecs/runtime/SystemKinds.h"
#include "persistence/state/patches/PersistencePatcher.h"

namespace persistence {

class PersistencePatchSystem : public ecs::IInitializeSystem {
 public:
  explicit PersistencePatchSystem(PersistencePatcher& patcher) : _patcher(patcher) {}
  void Initialize() override { _patcher.ApplyAllPatches(); }

 private:
  PersistencePatcher& _patcher;
};

}  // namespace persistence
