#pragma once

#include <functional>

#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "tutorial/flow/ICondition.h"

namespace tutorial {

// Base of the conditions that watch the game. They stop watching as soon as they are satisfied.
class Condition : public ICondition {
 public:
  using Action = std::function<void()>;

  void SetSuccessAction(Action action) { _successAction = std::move(action); }  // runs before Satisfied turns
  void SetCompletedAction(Action action) { _completedAction = std::move(action); }  // runs after it

  const engine::streams::Property<bool>& Satisfied() const override { return _satisfied; }
  void Configure() final {
    if (_satisfied.Value() || _isWatching) return;
    _isWatching = true;
    Watch();
  }
  void Clear() final {
    _isWatching = false;
    _heard.Clear();
  }

 protected:
  virtual void Watch() = 0;

  void Hear(engine::Subscription change) { _heard.Add(std::move(change)); }
  void Satisfy() {
    if (_satisfied.Value()) return;
    Clear();
    if (_successAction) _successAction();
    const Action completed =
        _completedAction;  // this condition may be gone when its listeners have been told
    _satisfied.Set(true);
    if (completed) completed();
  }

 private:
  Action _successAction;
  Action _completedAction;
  bool _isWatching = false;
  engine::streams::Property<bool> _satisfied;
  engine::streams::Subscriptions _heard;
};

// Waits for a signal of the bus that passes the test.
template <class Signal>
class SignalCondition : public Condition {
 public:
  using Test = std::function<bool(const Signal&)>;

  SignalCondition(engine::compose::SignalBus& signals, Test test)
      : _signals(signals), _test(std::move(test)) {}

 protected:
  void Watch() override {
    Hear(_signals.On<Signal>([this](const Signal& signal) {
      if (_test(signal)) Satisfy();
    }));
  }

 private:
  engine::compose::SignalBus& _signals;
  const Test _test;
};

}  // namespace tutorial
