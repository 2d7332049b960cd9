#pragma once

#include <vector>

#include "engine/base/Random.h"

namespace sounds {

using Samples = std::vector<float>;

// A filter with three outputs. Its pitch may change at every sample.
class Filter {
 public:
  struct Parts {
    float Low, Band, High;
  };
  Parts Run(float in, float hertz, float sharpness, int rate);

 private:
  float _first = 0, _second = 0;
};

float WhiteNoise(engine::Random& random);

// Adds the echo of what is above 300 Hz, `room` being its share. When the clip repeats, the echo of its end
// is heard at its beginning.
void AddRoom(Samples& samples, float room, int rate, bool loop);

// Shortens the clip to `length`, and blends the rest into its beginning, so that it repeats without a seam.
void CloseLoop(Samples& samples, std::size_t length);

// Removes what lies below a pitch. No speaker plays the lowest tones, but they use up loudness.
void CutLow(Samples& samples, float hertz, int rate, bool loop);

// Brings the loudest sample to the peak, and fades out the last share of the clip.
void Finish(Samples& samples, float peak, float fading);

}  // namespace sounds
