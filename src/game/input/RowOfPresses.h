#pragma once

#include "engine/base/Clock.h"

namespace game::input {

// Presses that follow each other quickly. The player still means the tree that he chops, or the enemy that he
// shoots at, when it has just gone and he aims at something else. The row ends with a pause.
class RowOfPresses {
 public:
  RowOfPresses(const engine::Clock& clock, double pause) : _clock(clock), _pause(pause) {}

  void Press() { _end = _clock.Time() + _pause; }
  // Whether this press still belongs to the row. If so, the row goes on with it.
  bool Takes() {
    if (_clock.Time() >= _end) return false;
    Press();
    return true;
  }

 private:
  const engine::Clock& _clock;
  const double _pause;  // seconds without a press
  double _end = 0;
};

}  // namespace game::input
