#include "Synthesis.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace sounds {

Filter::Parts Filter::Run(float in, float hertz, float sharpness, int rate) {
  const float g = std::tan(std::numbers::pi_v<float> * std::clamp(hertz, 5.0f, 0.45f * rate) / rate);
  const float k = 1 / sharpness;
  const float band = (g * (in - _second) + _first) / (1 + g * (g + k));
  const float low = _second + g * band;
  _first = 2 * band - _first;
  _second = 2 * low - _second;
  return {low, k * band, in - k * band - low};
}

float WhiteNoise(engine::Random& random) {
  return random.Value() * 2 - 1;
}

void AddRoom(Samples& samples, float room, int rate, bool loop) {
  if (room <= 0) return;
  Samples bright = samples;
  CutLow(bright, 300, rate, loop);  // or the echo of deep tones would be a hum
  // Eight echoes that repeat and get duller, then three filters that blur them.
  constexpr float echoes[] = {0.0253f, 0.0269f, 0.0290f, 0.0307f, 0.0322f, 0.0338f, 0.0353f, 0.0367f};
  constexpr float blurs[] = {0.0126f, 0.0100f, 0.0077f};
  constexpr float kept = 0.84f, dullness = 0.35f;
  Samples wet(samples.size());
  const int rounds = loop ? 2 : 1;  // the first round only lets the echo of the clip's end build up
  for (const float delay : echoes) {
    Samples line(static_cast<std::size_t>(delay * rate));
    float dulled = 0;
    for (std::size_t i = 0; i < samples.size() * rounds; ++i) {
      float& held = line[i % line.size()];
      if (i / samples.size() + 1 == static_cast<std::size_t>(rounds)) wet[i % samples.size()] += held / 8;
      dulled = held * (1 - dullness) + dulled * dullness;
      held = bright[i % bright.size()] + dulled * kept;
    }
  }
  for (const float delay : blurs) {
    Samples line(static_cast<std::size_t>(delay * rate));
    for (std::size_t i = 0; i < wet.size(); ++i) {
      float& held = line[i % line.size()];
      const float in = wet[i] + held * 0.5f;
      wet[i] = held - in * 0.5f;
      held = in;
    }
  }
  for (std::size_t i = 0; i < samples.size(); ++i) samples[i] += wet[i] * room;
}

void CloseLoop(Samples& samples, std::size_t length) {
  const std::size_t overlap = samples.size() - length;
  for (std::size_t i = 0; i < overlap; ++i) {
    const float turn = std::numbers::pi_v<float> / 2 * i / overlap;
    samples[i] = samples[i] * std::sin(turn) + samples[length + i] * std::cos(turn);
  }
  samples.resize(length);
}

void CutLow(Samples& samples, float hertz, int rate, bool loop) {
  Filter filter;
  // The filter needs a moment to settle. Where the clip repeats it has to begin as it ends.
  if (loop)
    for (const float sample : samples) filter.Run(sample, hertz, 0.7f, rate);
  for (float& sample : samples) sample = filter.Run(sample, hertz, 0.7f, rate).High;
}

void Finish(Samples& samples, float peak, float fading) {
  const auto edge = static_cast<std::size_t>(samples.size() * fading);
  for (std::size_t i = 0; i < edge; ++i) samples[samples.size() - 1 - i] *= static_cast<float>(i) / edge;
  float most = 0;
  for (const float sample : samples) most = std::max(most, std::abs(sample));
  for (float& sample : samples) sample *= peak / most;
}

}  // namespace sounds
