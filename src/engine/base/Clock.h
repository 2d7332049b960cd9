#pragma once

#include <cstdint>

namespace engine {

// All time comes from here. The frame driver advances it once a frame, so that all code of one frame reads
// the same moment.
class Clock {
 public:
  static constexpr float FixedStep = 1 / 30.0f;
  static constexpr float LongestFrame = 1 / 3.0f;

  // Game time: stands still at time scale 0, and never leaps after a stall.
  double Time() const { return _time; }
  float DeltaTime() const { return _delta; }
  float FixedDeltaTime() const { return FixedStep; }
  float TimeScale() const { return _scale; }
  void SetTimeScale(float scale) { _scale = scale; }

  // World time: game time that stands still while the world rests, as it does behind an open window. Bodies,
  // motions, sparks and rules follow it; what is on the screen goes on in game time.
  double WorldTime() const { return _worldTime; }
  float WorldDeltaTime() const { return _worldDelta; }
  bool IsWorldResting() const { return _worldRests; }
  void LetWorldRest(bool rests) { _worldRests = rests; }  // from the next frame on

  // Real time: runs on through pauses and ignores the time scale.
  double RealTime() const { return _realTime; }
  float RealDeltaTime() const { return _realDelta; }

  // Calendar time.
  std::int64_t UnixMilliseconds() const { return _startOfRun + static_cast<std::int64_t>(_realTime * 1000); }
  void SetStartOfRun(std::int64_t unixMilliseconds) { _startOfRun = unixMilliseconds; }

  // One frame further.
  void Advance(double realSeconds);

 private:
  double _time = 0;
  double _worldTime = 0;
  double _realTime = 0;
  float _delta = FixedStep;
  float _worldDelta = FixedStep;
  float _realDelta = FixedStep;
  float _scale = 1;
  bool _worldRests = false;
  std::int64_t _startOfRun = 0;
};

}  // namespace engine
