#pragma once

#include <filesystem>
#include <string>

namespace engine::audio {

// What a .wav file holds: samples of 16 bits, or packed ones (IMA ADPCM), which take a quarter and are good
// enough for music.
struct Wave {
  int Channels = 1;
  int Rate = 44100;
  int PackedBlock = 0;  // samples in each packed block; 0 when they are not packed
  std::string Data;

  double Seconds() const;

  // Throws an Error that says what is wrong with the file.
  static Wave Read(const std::filesystem::path& file);
};

}  // namespace engine::audio
