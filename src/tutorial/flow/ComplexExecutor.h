#pragma once

#include <memory>
#include <vector>

#include "tutorial/flow/IStepExecutor.h"

namespace tutorial {

// Runs several executors in the order in which they were added. Their own delays don't count, only that of
// the whole.
class ComplexExecutor : public IStepExecutor {
 public:
  ComplexExecutor& AddExecutor(std::unique_ptr<IStepExecutor> executor) {
    _executors.push_back(std::move(executor));
    return *this;
  }
  ComplexExecutor& SetDelayFramesAfterReset(int frames) {
    _delayFramesAfterReset = frames;
    return *this;
  }

  int DelayFramesAfterReset() const override { return _delayFramesAfterReset; }
  void Execute() override {
    for (const auto& executor : _executors) executor->Execute();
  }
  void Reset() override {
    for (const auto& executor : _executors) executor->Reset();
  }

 private:
  std::vector<std::unique_ptr<IStepExecutor>> _executors;
  int _delayFramesAfterReset = 0;
};

// What most steps are: auto shown = Together(_screen.ShowNarrativeTip("Open your bag"), …);
template <class... Executors>
std::unique_ptr<ComplexExecutor> Together(Executors... executors) {
  auto all = std::make_unique<ComplexExecutor>();
  (all->AddExecutor(std::move(executors)), ...);
  return all;
}

}  // namespace tutorial
