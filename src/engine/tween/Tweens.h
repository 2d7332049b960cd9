#pragma once

#include <vector>

#include "engine/base/Clock.h"
#include "engine/tween/Tween.h"

namespace engine::tween {

// Plays tweens by the engine's clock, so that a run can be repeated frame by frame.
class Tweens {
 public:
  explicit Tweens(const Clock& clock) : _clock(clock) {}

  Tween Play(const Tween& tween);
  void Kill(const scene::Mortal& target, Stop stop = Stop::WhereItIs);

  void Update();  // once a frame, after the scripts

 private:
  const Clock& _clock;
  std::vector<Tween> _playing;
};

}  // namespace engine::tween
