/*
 * A tree node that works out its end once, in OnStart, and compares it with the clock in each
 * OnUpdate.
 */
#pragma once

#include <functional>

#include "core/services/ITimeProvider.h"
#include "engine/behaviour/Node.h"

namespace game::world {

// Lets game time pass. How much, is asked when it begins.
class Wait : public engine::behaviour::Action {
 public:
  // The delay must be callable, since it is called without a check; start and meanwhile may be
  // empty.
  Wait(core::ITimeProvider& timeProvider, std::function<float()> delay, std::function<void()> start = {},
       std::function<void()> meanwhile = {})
      : _timeProvider(timeProvider),
        _delay(std::move(delay)),
        _start(std::move(start)),
        _meanwhile(std::move(meanwhile)) {}

 protected:
  void OnStart() override {
    _end = _timeProvider.Time() + _delay();
    if (_start) _start();
  }
  engine::behaviour::Status OnUpdate() override {
    // The end must have passed: even a delay of 0 goes on until the time has moved.
    if (_end < _timeProvider.Time()) return engine::behaviour::Status::Success;
    if (_meanwhile) _meanwhile();
    return engine::behaviour::Status::Continue;
  }

 private:
  core::ITimeProvider& _timeProvider;
  const std::function<float()> _delay;  // seconds
  const std::function<void()> _start;
  const std::function<void()> _meanwhile;  // each frame
  float _end = 0;
};

}  // namespace game::world
