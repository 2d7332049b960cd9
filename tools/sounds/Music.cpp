#include "Music.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <numbers>
#include <numeric>
#include <optional>
#include <sstream>
#include <string_view>

#include "engine/base/Errors.h"

namespace sounds {
namespace {

constexpr float Beat = 60.0f / 72;
constexpr int BeatsInBar = 4, BarsInPhrase = 4;
constexpr std::string_view Scale = "DEFGABC";  // from D, so that it is the Dorian one
constexpr int Steps[] = {0, 2, 3, 5, 7, 9, 10};

// Steps of the scale above the lowest D, and the tone of each.
float Hertz(int step) {
  const int octave = step / 7;
  return 73.416f * std::pow(2.0f, octave + Steps[step % 7] / 12.0f);
}

std::vector<std::string> Words(const std::string& text) {
  std::istringstream stream(text);
  return std::vector<std::string>(std::istream_iterator<std::string>(stream), {});
}

int ScaleStep(char letter, const std::string& where) {
  const auto step = Scale.find(letter);
  if (step == Scale.npos) throw engine::Error("no note: " + where);
  return static_cast<int>(step);
}

// "A4/2" is the A above middle C for two beats; "-" rests.
struct Note {
  std::optional<int> Step;
  float Beats = 1;

  explicit Note(const std::string& text) {
    const auto slash = text.find('/');
    if (slash != text.npos) Beats = std::stof(text.substr(slash + 1));
    if (text[0] == '-') return;
    if (text.size() < 2 || text[1] < '2' || text[1] > '7') throw engine::Error("no note: " + text);
    // Octaves change at C, the scale at D.
    Step = ScaleStep(text[0], text) + 7 * (text[1] - '2' - (text[0] == 'C'));
    if (*Step < 0) throw engine::Error("too low: " + text);
  }
};

class Strings {
 public:
  explicit Strings(Samples& samples) : _samples(samples) {}

  // A plucked string: a wave that repeats once in the tone's period, and gets softer each time.
  void Pluck(float second, float hertz, float strength, float ring) {
    const float dullness = std::min(0.5f, 70 / hertz);  // thick strings lose their overtones first
    const float wave = MusicRate / hertz - dullness;
    Samples string(static_cast<std::size_t>(wave - 0.3f));
    const float rest = wave - string.size();  // the period isn't a whole number of samples
    const float tuning = (1 - rest) / (1 + rest);
    constexpr float place = 0.22f;  // where the string is plucked, as a share of its length
    float soft = 0;
    for (std::size_t i = 0; i < string.size() * 2; ++i) {  // twice, so that the end meets the beginning
      const std::size_t at = i % string.size();
      const float edge = (at < place * string.size() ? 1 - place : -place) + 0.06f * WhiteNoise(_random);
      string[at] = soft += (edge - soft) * (0.15f + 0.4f * strength);
    }

    // A wave that isn't level would push the whole tone to one side.
    const float middle = std::accumulate(string.begin(), string.end(), 0.0f) / string.size();
    for (float& sample : string) sample -= middle;

    const float kept = std::pow(0.001f, 1 / (hertz * ring * 1.8f));
    const auto first = static_cast<std::size_t>((second + _random.Value() * 0.014f) * MusicRate);
    const auto count = std::min(static_cast<std::size_t>(ring * MusicRate), _samples.size() - first);
    float tuned = 0, untuned = 0;
    for (std::size_t i = 0; i < count; ++i) {
      float& held = string[i % string.size()];
      const float out = tuning * (held - tuned) + untuned;
      untuned = held;
      held = kept * std::lerp(out, tuned, dullness);
      tuned = out;
      const float fading = std::min(1.0f, (count - i) / (0.1f * MusicRate));
      _samples[first + i] += out * strength * fading;
    }
  }

 private:
  Samples& _samples;
  engine::Random _random;
};

void AddDrone(Samples& samples, float loudness) {
  constexpr double Rise = 6, Fall = 12;  // seconds
  const float whole = static_cast<float>(samples.size()) / MusicRate;
  for (const auto& [hertz, share] : {std::pair{73.416f, 1.0f}, {110.0f, 0.55f}, {146.83f, 0.2f}})
    for (const float detuned : {-0.11f, 0.13f})
      for (std::size_t i = 0; i < samples.size(); ++i) {
        const double second = static_cast<double>(i) / MusicRate, turn = 2 * std::numbers::pi * second;
        const double near = std::min({1.0, second / Rise, (whole - second) / Fall});
        const double breath = 0.65 + 0.35 * std::sin(turn / (11 + hertz / 20) + hertz);
        samples[i] +=
            static_cast<float>(loudness * share * near * near * breath * std::sin(turn * (hertz + detuned)));
      }
}

void PlayChords(Strings& strings, const Phrase& phrase, const std::vector<std::string>& picking,
                float start) {
  constexpr int chord[] = {0, 4, 7, 9, 11, 14};  // root, fifth, octave, and so on up to the second octave
  int bar = 0;
  for (const std::string& root : Words(phrase.Chords)) {
    const int lowest =
        ScaleStep(root[0], root) + (root[0] == 'D' || root[0] == 'E' || root[0] == 'F' ? 7 : 0);
    for (std::size_t i = 0; i < picking.size(); ++i) {
      if (picking[i] == "-") continue;
      const int which = picking[i][0] - '0';
      if (which < 0 || which > 5) throw engine::Error("no string: " + picking[i]);
      const float at =
          start + (bar * BeatsInBar + i * BeatsInBar / static_cast<float>(picking.size())) * Beat;
      strings.Pluck(at, Hertz(lowest + chord[which]), i == 0 ? 0.5f : 0.3f, which == 0 ? 4 : 2.5f);
    }
    ++bar;
  }
  if (bar != BarsInPhrase) throw engine::Error("a phrase has four bars: " + phrase.Chords);
}

void PlayTune(Strings& strings, const Phrase& phrase, float start) {
  float beat = 0;
  for (const std::string& word : Words(phrase.Tune)) {
    const Note note(word);
    const float strength = std::fmod(beat, 2.0f) == 0 ? 0.8f : 0.6f;  // beats 1 and 3 are the strong ones
    if (note.Step) strings.Pluck(start + beat * Beat, Hertz(*note.Step), strength, 1.5f + note.Beats);
    beat += note.Beats;
  }
  if (beat > BeatsInBar * BarsInPhrase) throw engine::Error("more than four bars: " + phrase.Tune);
}

}  // namespace

Samples Make(const Track& track) {
  Samples samples(180 * MusicRate);
  Strings strings(samples);
  float start = 0;
  for (const std::string& name : Words(track.Order)) {
    const Phrase* phrase = track.Phrases.Find(name);
    if (!phrase) throw engine::Error("no phrase " + name);
    PlayChords(strings, *phrase, Words(phrase->Picking.empty() ? track.Picking : phrase->Picking), start);
    PlayTune(strings, *phrase, start);
    start += BeatsInBar * BarsInPhrase * Beat;
  }
  AddDrone(samples, track.Drone);
  AddRoom(samples, 0.35f, MusicRate, false);
  for (float& sample : samples) sample = std::tanh(sample);  // evens out the loudest notes
  Finish(samples, 0.5f, 0.02f);
  // The last two of sixteen bits can't be heard here, but they are a fifth of the file.
  for (float& sample : samples) sample = std::round(sample * 8192) / 8192;
  return samples;
}

}  // namespace sounds
