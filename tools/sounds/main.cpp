/*
 * Reads all recipes first, then sends the effects and after them the music through one shared
 * lambda. That lambda filters by name, synthesizes, writes and measures a clip. An exception from
 * any step ends the run with exit code 1, while clips finished before it stay on disk.
 */
#include <algorithm>
#include <cmath>
#include <cstdio>
#include <filesystem>

#include "Effect.h"
#include "Music.h"
#include "SoundWriter.h"
#include "engine/base/Assets.h"
#include "engine/describe/Content.h"

// Makes the clips of assets/Sound, all or those whose names contain a word, and tells how loud they came out.
int main(int count, char** words) {
  using namespace sounds;
  const std::string wanted = count > 1 ? words[1] : "";
  if (wanted.starts_with("-")) {
    std::puts("sounds [WORD]    all clips of assets/Sound, or those whose names contain the word");
    return 0;
  }
  try {
    const auto recipes = engine::describe::ReadContent<Recipes>("Sound/Recipes.json");
    const std::filesystem::path folder = engine::AssetPath("Sound");
    bool isFound = false;
    const auto make = [&](const std::string& name, const auto& recipe, int rate, const char* ending) {
      // An empty word is found in every name, so a run without arguments makes all clips.
      if (name.find(wanted) == name.npos) return;
      isFound = true;
      const Samples samples = Make(recipe);
      Write(folder / (name + ending), samples, rate);
      double power = 0;
      // Sums the squares, so the printed average is relative to a full scale of 1: samples of 0.1
      // throughout give 10 * log10(0.01) = -20 dB.
      for (const float sample : samples) power += sample * sample;
      std::printf("%-22s %6.2f s  average %5.1f dB\n", name.c_str(),
                  static_cast<double>(samples.size()) / rate, 10 * std::log10(power / samples.size()));
    };
    for (const auto& [name, effect] : recipes.Effects) make(name, effect, effect.Rate, ".wav");
    for (const auto& [name, track] : recipes.Music) make("Music/" + name, track, MusicRate, ".flac");
    if (!isFound) throw engine::Error("Sound/Recipes.json has no clip " + wanted);
    return 0;
  } catch (const std::exception& error) {
    std::fprintf(stderr, "%s\n", error.what());
    return 1;
  }
}
