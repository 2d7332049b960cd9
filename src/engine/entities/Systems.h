#pragma once

// What a system can be called for. A class takes on as many of these as it needs.
namespace engine::entities {

class ISystem {
 public:
  virtual ~ISystem() = default;
};

// Once at the start, and again after each new game.
class IInitializeSystem : public virtual ISystem {
 public:
  virtual void Initialize() = 0;
};

// Each frame.
class IExecuteSystem : public virtual ISystem {
 public:
  virtual void Execute() = 0;
};

// At the end of each frame.
class ICleanupSystem : public virtual ISystem {
 public:
  virtual void Cleanup() = 0;
};

// Gathers changed entities between its runs.
class IReactiveSystem : public IExecuteSystem {
 public:
  virtual void Activate() = 0;
  virtual void Deactivate() = 0;  // gathers nothing more, keeps what it has
  virtual void Clear() = 0;       // forgets what it has
};

}  // namespace engine::entities
