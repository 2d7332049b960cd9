#pragma once

#include <filesystem>

#include "Synthesis.h"

namespace sounds {

// Writes a .flac file when the name ends so, else a .wav file.
void Write(const std::filesystem::path& file, const Samples& samples, int rate);

}  // namespace sounds
