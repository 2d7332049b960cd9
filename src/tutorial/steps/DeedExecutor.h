#pragma once

#include <functional>

#include "tutorial/flow/IStepExecutor.h"

namespace tutorial {

// A step that says in a line or two what it does, and how to take that back.
class DeedExecutor : public IStepExecutor {
 public:
  using Deed = std::function<void()>;

  explicit DeedExecutor(Deed execute, Deed reset = {})
      : _execute(std::move(execute)), _reset(std::move(reset)) {}
  void Execute() override { _execute(); }
  void Reset() override {
    if (_reset) _reset();
  }

 private:
  const Deed _execute;
  const Deed _reset;
};

}  // namespace tutorial
