#pragma once

#include "engine/streams/Scheduler.h"
#include "tutorial/flow/ICondition.h"

namespace tutorial {

// Satisfied after so many seconds of game time. For flows with a step that only shows something for a while;
// none has one yet.
class DelayCondition : public ICondition {
 public:
  DelayCondition(int delaySec, engine::streams::Scheduler& scheduler)
      : _delaySec(delaySec), _scheduler(scheduler) {}

  const engine::streams::Property<bool>& Satisfied() const override { return _satisfied; }
  void Configure() override {
    _delay = _scheduler.After(static_cast<float>(_delaySec), [this] { _satisfied.Set(true); });
  }
  void Clear() override { _delay.End(); }

 private:
  const int _delaySec;
  engine::streams::Scheduler& _scheduler;
  engine::streams::Property<bool> _satisfied;
  engine::Subscription _delay;
};

}  // namespace tutorial
