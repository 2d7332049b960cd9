#include "engine/base/Clock.h"

#include "engine/base/Maths.h"

namespace engine {

void Clock::Advance(double realSeconds) {
  _realTime += realSeconds;
  _realDelta = static_cast<float>(realSeconds);
  // Callers divide by a frame's length, so it is never 0, except when time is meant to stand still.
  const float frame = Clamp(_realDelta, 0.0001f, LongestFrame);
  _delta = _scale > 0 ? frame * _scale : 0;
  _time += _delta;
  _worldDelta = _worldRests ? 0 : _delta;
  _worldTime += _worldDelta;
}

}  // namespace engine
