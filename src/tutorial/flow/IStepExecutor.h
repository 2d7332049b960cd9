#pragma once

namespace tutorial {

// What the player sees of a step: a tip, an arrow, a change of his world.
class IStepExecutor {
 public:
  virtual ~IStepExecutor() = default;
  virtual int DelayFramesAfterReset() const { return 0; }  // the next step waits so long
  virtual void Execute() = 0;
  virtual void Reset() = 0;  // takes it back, as far as it can be; may come without an Execute
};

}  // namespace tutorial
