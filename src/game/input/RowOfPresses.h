#pragma once

#include "engine/base/Clock.h"

namespace game::input {

// Who presses again and again may not have seen yet that he aims at something else by now. The row ends with
// a second and a half without a press.
class RowOfPresses {
 public:
  explicit RowOfPresses(const engine::Clock& clock) : _clock(clock) {}

  void Press() { _end = _clock.Time() + 1.5; }
  // Whether this press still belongs to the row. If so, the row goes on with it.
  bool Takes() {
    if (_clock.Time() >= _end) return false;
    Press();
    return true;
  }

 private:
  const engine::Clock& _clock;
  double _end = 0;
};

}  // namespace game::input
