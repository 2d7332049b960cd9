#pragma once

namespace tutorial {

// What a step does while it waits for the player: shows a tip or an arrow, changes something in the world.
class IStepExecutor {
 public:
  virtual ~IStepExecutor() = default;
  virtual int DelayFramesAfterReset() const { return 0; }  // frames before the next step begins
  virtual void Execute() = 0;
  virtual void Reset() = 0;  // undoes what can be undone; may be called without Execute
};

}  // namespace tutorial
