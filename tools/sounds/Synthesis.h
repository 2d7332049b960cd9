#pragma once

#include <vector>

#include "engine/base/Random.h"

namespace sounds {

using Samples = std::vector<float>;

// One filter with three outputs, whose pitch may change at every sample.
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

// The sound that comes back from around, `room` being its share. The end rings on into the beginning when
// the clip repeats.
void AddRoom(Samples& samples, float room, int rate, bool loop);

// Lays the part that is too long over the beginning, so that the clip repeats without a seam.
void CloseLoop(Samples& samples, std::size_t length);

// Takes out what a laptop's speakers cannot play and what would only eat up loudness.
void RemoveRumble(Samples& samples, int rate);

// Brings the loudest sample to the peak. What does not repeat ends softly.
void Finish(Samples& samples, float peak, bool loop);

}  // namespace sounds
