#pragma once

#include "engine/entities/Systems.h"

// What the main loop calls a system for, besides initialising, executing and cleaning up. A system that has
// several of these kinds is called for the first of them only.
namespace ecs {

using engine::entities::ICleanupSystem;
using engine::entities::IExecuteSystem;
using engine::entities::IInitializeSystem;
using engine::entities::ISystem;

// Each frame, after all systems have executed.
class ILateSystem : public virtual ISystem {
 public:
  virtual void Late() = 0;
};

// Before each physics step.
class IFixedSystem : public virtual ISystem {
 public:
  virtual void Fixed() = 0;
};

// After each physics step.
class ILateFixedSystem : public virtual ISystem {
 public:
  virtual void LateFixed() = 0;
};

// Over the finished picture.
class IGuiSystem : public virtual ISystem {
 public:
  virtual void Gui() = 0;
};

class IGizmoSystem : public virtual ISystem {
 public:
  virtual void Gizmo() = 0;
};

}  // namespace ecs
