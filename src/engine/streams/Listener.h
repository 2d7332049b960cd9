#pragma once

#include <functional>
#include <utility>

#include "engine/base/Subscription.h"

namespace engine::streams {

// A callback as its publisher keeps it. What the callback has captured is let go as soon as the subscription
// ends, or, if it ends itself, when it returns.
template <class... Values>
class Listener final : public Subscribed {
 public:
  explicit Listener(std::function<void(Values...)> call) : _call(std::move(call)) {}

  void Call(Values... values) {
    ++_running;
    const Leave leave{*this};
    if (_call) _call(values...);
  }

  void Ended() override {
    if (_running == 0) std::exchange(_call, nullptr);
  }

 private:
  struct Leave {
    Listener& Left;
    ~Leave() {
      if (--Left._running == 0 && !Left.Live) std::exchange(Left._call, nullptr);
    }
  };

  std::function<void(Values...)> _call;
  int _running = 0;
};

}  // namespace engine::streams
