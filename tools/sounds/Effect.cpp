/*
 * Builds a sound effect from its recipe. Add mixes every layer into one buffer, with a new Voice
 * for each repetition, and Make then runs the whole buffer through the loop's seam, low cuts,
 * distortion, room and final level. All voices draw from one random generator, seeded from the
 * recipe's size and length, so the order of the layers and the number of draws are part of the
 * sound.
 */
#include "Effect.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace sounds {
namespace {

constexpr float SeamSeconds = 0.4f;

// Spreads the curve's points evenly over shares from 0 to 1: {100, 300, 200} at 0.25 lies halfway
// between the first two and gives 200. One point gives a constant. The curve must not be empty;
// Next checks that for all curves but Loudness, which each layer needs.
float At(const Curve& curve, float share) {
  const float place = share * (curve.size() - 1);
  const auto left = std::min(static_cast<std::size_t>(place), curve.size() - 1);
  const auto right = std::min(left + 1, curve.size() - 1);
  return std::lerp(curve[left], curve[right], place - left);
}

// One sounding of a layer. Next must be called once for each sample and in order, since phase,
// filters, noise and sway each move on by one sample per call. The layer and the generator are
// only referred to and must outlive it.
class Voice {
 public:
  Voice(const Layer& layer, int rate, engine::Random& random) : _layer(layer), _rate(rate), _random(random) {}

  float Next(float share, float seconds) {
    const float hertz = _layer.Hertz.empty() ? 0 : At(_layer.Hertz, share);
    float sample = Raw(hertz);
    if (!_layer.Band.empty())
      sample = _band.Run(sample, At(_layer.Band, share), _layer.Sharpness, _rate).Band;
    if (!_layer.LowPass.empty())
      sample = _low.Run(sample, At(_layer.LowPass, share), _layer.Sharpness, _rate).Low;
    if (!_layer.HighPass.empty())
      sample = _high.Run(sample, At(_layer.HighPass, share), _layer.Sharpness, _rate).High;
    return sample * At(_layer.Loudness, share) * Envelope(seconds) * Sway();
  }

 private:
  float Raw(float hertz) {
    // The phase is counted in turns and brought back below 1, which keeps it precise in long
    // sounds. This sample uses the phase from before the step, so a sine starts at 0.
    const float before = _turn;
    _turn += hertz / _rate;
    const bool begins = _turn >= 1 || before == 0;
    _turn -= std::floor(_turn);
    switch (_layer.Shape) {
      case Shape::Sine:
        return std::sin(2 * std::numbers::pi_v<float> * before);
      case Shape::Saw:
        return 1 - 2 * before;
      case Shape::Noise:
        return WhiteNoise(_random);
      case Shape::PinkNoise: {
        // The sum of three smoothed noises loses nearly half of its power with each octave.
        const float white = WhiteNoise(_random);
        _slow[0] = 0.99765f * _slow[0] + white * 0.0990460f;
        _slow[1] = 0.96300f * _slow[1] + white * 0.2965164f;
        _slow[2] = 0.57000f * _slow[2] + white * 1.0526913f;
        return (_slow[0] + _slow[1] + _slow[2] + white * 0.1848f) / 3;
      }
      case Shape::BrownNoise:
        _slow[0] = 0.998f * _slow[0] + 0.06f * WhiteNoise(_random);
        return _slow[0];
      case Shape::Clicks:
        return begins ? 10 : 0;
      case Shape::Crackle:
        // The chance per sample makes for about hertz crackles in a second: 30 at a rate of 44100
        // is one in 1470 samples. The cube keeps most of them faint, as a draw of 0.5 gives 2.5 of
        // the possible 20.
        return _random.Value() < hertz / _rate ? 20 * std::pow(_random.Value(), 3.0f) * WhiteNoise(_random)
                                               : 0;
    }
    return 0;
  }

  float Envelope(float seconds) const {
    const float rise = _layer.Attack > 0 ? std::min(seconds / _layer.Attack, 1.0f) : 1;
    // e to the power of -6.9 is about 0.001, so Decay is the time in which the sound falls to a
    // thousandth. It counts from the start, during the attack too. Zero turns either part off.
    return rise * (_layer.Decay > 0 ? std::exp(-6.9f * seconds / _layer.Decay) : 1);
  }

  float Sway() {
    if (_layer.Sway <= 0) return 1;
    if ((_swayTurn += _layer.SwayHertz / _rate) >= 1) {
      _swayTurn -= 1;
      _swayFrom = _swayTo;
      _swayTo = _random.Value();
    }
    // The cosine levels out at both ends, so the loudness passes from one random target to the
    // next without a kink. A Sway of 0.4 starts at 1 - 0.4 * 0.5 = 0.8.
    const float smooth = 0.5f - 0.5f * std::cos(std::numbers::pi_v<float> * _swayTurn);
    return 1 - _layer.Sway * std::lerp(_swayFrom, _swayTo, smooth);
  }

  const Layer& _layer;
  const int _rate;
  engine::Random& _random;
  Filter _band, _low, _high;
  float _turn = 0;
  float _slow[3] = {};
  float _swayTurn = 0, _swayFrom = 0.5f, _swayTo = 0.5f;
};

void Add(const Layer& layer, int rate, engine::Random& random, Samples& samples) {
  const float whole = static_cast<float>(samples.size()) / rate;
  // With a Start of 0.5 and an Every of 1, three seconds get soundings at 0.5, 1.5 and 2.5, the
  // last cut off at the end. Without a positive Every, the break below leaves just one.
  for (float start = layer.Start; start < whole; start += layer.Every) {
    const float length = std::min(layer.Length > 0 ? layer.Length : whole, whole - start);
    Voice voice(layer, rate, random);
    const auto first = static_cast<std::size_t>(start * rate),
               count = static_cast<std::size_t>(length * rate);
    for (std::size_t i = 0; i < count && first + i < samples.size(); ++i)
      samples[first + i] += voice.Next(static_cast<float>(i) / count, static_cast<float>(i) / rate);
    if (layer.Every <= 0) break;
  }
}

}  // namespace

Samples Make(const Effect& effect) {
  const auto length = static_cast<std::size_t>(effect.Seconds * effect.Rate);
  // A loop is rendered longer than asked, to give CloseLoop material for the seam: 2 seconds at
  // 44100 are 88200 samples and 17640 more.
  Samples samples(length + (effect.Loop ? static_cast<std::size_t>(SeamSeconds * effect.Rate) : 0));
  engine::Random random(effect.Layers.size() + length);
  for (const Layer& layer : effect.Layers) Add(layer, effect.Rate, random, samples);
  if (effect.Loop) CloseLoop(samples, length);
  for (int i = 0; i < 2; ++i) CutLow(samples, 50, effect.Rate, effect.Loop);
  // tanh keeps loud samples within -1 and 1 while it lifts quiet ones: with a Drive of 3, 0.1
  // becomes about 0.29 and 1 about 0.995.
  if (effect.Drive > 0)
    for (float& sample : samples) sample = std::tanh(sample * effect.Drive);
  CutLow(samples, 15, effect.Rate, effect.Loop);  // the distortion may have shifted the middle
  AddRoom(samples, effect.Room, effect.Rate, effect.Loop);
  Finish(samples, effect.Peak, effect.Loop ? 0 : 0.2f);
  return samples;
}

}  // namespace sounds
