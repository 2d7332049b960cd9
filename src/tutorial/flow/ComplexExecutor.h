#pragma once

#include <memory>
#include <vector>

#include "tutorial/flow/IStepExecutor.h"

namespace tutorial {

// Several as one, in the order in which they were added. How long they want to wait afterwards does not
// count.
class ComplexExecutor : public IStepExecutor {
 public:
  ComplexExecutor& AddExecutor(std::unique_ptr<IStepExecutor> executor) {
    _executors.push_back(std::move(executor));
    return *this;
  }
  void Execute() override {
    for (const auto& executor : _executors) executor->Execute();
  }
  void Reset() override {
    for (const auto& executor : _executors) executor->Reset();
  }

 private:
  std::vector<std::unique_ptr<IStepExecutor>> _executors;
};

}  // namespace tutorial
