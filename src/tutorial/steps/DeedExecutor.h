/*
 * Runs one given function when a step starts and another, if there is one, when the step is reset.
 */
#pragma once

#include <functional>

#include "tutorial/flow/IStepExecutor.h"

namespace tutorial {

// A step executor made of two functions.
class DeedExecutor : public IStepExecutor {
 public:
  using Deed = std::function<void()>;

  // The first function must not be empty: Execute calls it unchecked, and an empty std::function
  // throws.
  explicit DeedExecutor(Deed execute, Deed reset = {}, int delayFramesAfterReset = 0)
      : _execute(std::move(execute)),
        _reset(std::move(reset)),
        _delayFramesAfterReset(delayFramesAfterReset) {}
  int DelayFramesAfterReset() const override { return _delayFramesAfterReset; }
  void Execute() override { _execute(); }
  void Reset() override {
    if (_reset) _reset();
  }

 private:
  const Deed _execute;
  const Deed _reset;
  const int _delayFramesAfterReset;
};

}  // namespace tutorial
