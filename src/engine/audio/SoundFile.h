#pragma once

#include <filesystem>
#include <vector>

namespace engine::audio {

// The samples of a .wav or .flac file. With two channels, left and right come in turn.
struct SoundFile {
  int Channels = 1;
  int Rate = 44100;
  std::vector<short> Samples;

  double Seconds() const { return static_cast<double>(Samples.size()) / Channels / Rate; }

  // Throws an Error that says what is wrong with the file.
  static SoundFile Read(const std::filesystem::path& path);
};

}  // namespace engine::audio
